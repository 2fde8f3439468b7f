import { combineReducers, mapReducers } from '@mavlin/reducers';
import { applyMiddleware, legacy_createStore, type Middleware, type UnknownAction } from 'redux';
import {
  apiStateMiddleware,
  collection,
  enableVorsa,
  one,
  requestMiddleware,
  resource,
  storage,
  type Collection,
  type Item,
  type One,
  type RequestAction,
  type Storage,
} from '..';

export type Article = Item<{ title: string; author: Item<{ name: string }> | null }>;

interface State {
  articles: Storage;
  authors: Storage;
  latest: Collection<Article>;
  first: One<Article>;
  byCategory: Readonly<Record<string, Collection<Article>>>;
  weather: { text?: string };
}

const category = (action: UnknownAction) =>
  (action as { meta?: { params?: { query?: Record<string, string> } } }).meta?.params?.query?.[
    'category'
  ];

/** A small store like the app's, with articles and their authors. */
export function makeStore(...middleware: Middleware[]) {
  const reducer = enableVorsa(
    combineReducers<State>({
      articles: storage('articles'),
      authors: storage('authors'),
      latest: collection('articles', 'latest', { expirationTime: 900 }),
      first: one('articles', 'first'),
      byCategory: mapReducers(category, () => collection('articles')),
      weather: resource('weather'),
    }),
  );
  const store = legacy_createStore(
    reducer,
    applyMiddleware(...middleware, requestMiddleware, apiStateMiddleware),
  );
  const send = <Result>(action: RequestAction<Result>) =>
    store.dispatch(action) as unknown as Promise<Result>;

  return { ...store, send };
}

export const article = (id: string, author?: string) => ({
  id,
  type: 'articles',
  attributes: { title: `Article ${id}` },
  relationships: { author: { data: author ? { id: author, type: 'authors' } : null } },
});

export const ida = { id: 'ida', type: 'authors', attributes: { name: 'Ida' } };
