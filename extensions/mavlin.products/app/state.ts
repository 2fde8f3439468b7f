import { combineReducers } from '@mavlin/reducers';
import { storage, type Item, type Storage } from '@mavlin/vorsa-io';
import { cmsCollection, type ContentLists } from 'mavlin.cms';
import { ext } from './ext';

export const PRODUCTS_SCHEMA = ext('Products');

export type Product = Item<{
  name?: string;
  image?: { url?: string } | null;
  /** Prices are the texts that the editor entered, with the currency. */
  currentPrice?: string;
  oldPrice?: string;
  /** HTML. */
  description?: string;
  /** The URL of the product in the shop. */
  link?: string;
  /** The text of the buttons that open `link`. */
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
