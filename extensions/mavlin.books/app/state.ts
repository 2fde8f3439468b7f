import type { AppState } from '@mavlin/core';
import { combineReducers } from '@mavlin/reducers';
import { storage, type Collection, type Item, type Storage } from '@mavlin/vorsa-io';
import { cmsCollection } from 'mavlin.cms';
import { ext } from './ext';

export const BOOKS_SCHEMA = ext('Books');

export type Book = Item<{
  title?: string;
  author?: string;
  /** As it was entered, with its currency. */
  price?: string;
  image?: { url?: string } | null;
  /** HTML. */
  description?: string;
  /** The shop's page. */
  buyUrl?: string;
  buyLinkTitle?: string;
}>;

export interface BooksState {
  /** Every book that any request has brought. */
  books: Storage;
  /** The lists, by what they answer. */
  allBooks: Readonly<Record<string, Collection>>;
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

export const getAllBooks = (state: AppState) => state[ext()].allBooks;
