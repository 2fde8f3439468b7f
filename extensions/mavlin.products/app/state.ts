import { combineReducers } from '@mavlin/reducers';
import { storage, type Item, type Storage } from '@mavlin/vorsa-io';
import { cmsCollection, type ContentLists } from 'mavlin.cms';
import { ext } from './ext';

export const PRODUCTS_SCHEMA = ext('Products');

export type Product = Item<{
  name?: string;
  image?: { url?: string } | null;
  /** Prices as they were entered, with their currency. */
  currentPrice?: string;
  oldPrice?: string;
  /** HTML. */
  description?: string;
  /** The shop's page, and what the buttons that lead there say. */
  link?: string;
  buyTitle?: string;
}>;

export interface ProductsState {
  products: Storage;
  latestProducts: ContentLists<Product>;
}

declare module '@mavlin/core' {
  interface AppState {
    'mavlin.products': ProductsState;
  }
}

export const reducer = combineReducers<ProductsState>({
  products: storage(PRODUCTS_SCHEMA),
  latestProducts: cmsCollection(PRODUCTS_SCHEMA),
});
