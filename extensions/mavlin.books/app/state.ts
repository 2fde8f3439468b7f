import { combineReducers } from '@mavlin/reducers';
import { storage, type Item, type Storage } from '@mavlin/vorsa-io';
import { cmsCollection, type ContentLists } from 'mavlin.cms';
import { ext } from './ext';

export const BOOKS_SCHEMA = ext('Books');

export type Book = Item<{
  title?: string;
  author?: string;
  /** The text that the editor entered, with the currency. */
  price?: string;
  image?: { url?: string } | null;
  /** HTML. */
  description?: string;
  /** The URL of the book in the shop. */
  buyUrl?: string;
  buyLinkTitle?: string;
}>;

export interface BooksState {
  /** All loaded books. */
  books: Storage;
  allBooks: ContentLists<Book>;
}

declare module '@mavlin/core' {
  interface AppState {
    'mavlin.books': BooksState;
  }
}

export const reducer = combineReducers<BooksState>({
  books: storage(BOOKS_SCHEMA),
  allBooks: cmsCollection(BOOKS_SCHEMA),
});
