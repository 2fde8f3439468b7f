import { screenRetried, stateRestored, type UnknownAction } from '@mavlin/core';
import { mapReducers } from '@mavlin/reducers';
import { collection, type Collection, type CollectionSettings, type Item } from '@mavlin/vorsa-io';
import type { Reducer } from 'redux';
import { CATEGORIES_SCHEMA } from './constants';
import { isSearchKey } from './listKey';

interface ContentRequest extends UnknownAction {
  meta?: { params?: { query?: Readonly<Record<string, string | undefined>>; list?: string } };
}

const paramsOf = (action: UnknownAction) => (action as ContentRequest).meta?.params;

const filterBy = (name: string) => (action: UnknownAction) => paramsOf(action)?.query?.[name];
const categoryOf = filterBy('filter[categories]');

/** The lists of one content type, by their key (`listKey`). */
export type ContentLists<T extends Item = Item> = Readonly<Record<string, Collection<T>>>;

/** Removes search results, which are only needed while the app runs. */
const withoutSearches = <T extends Item>(lists: ContentLists<T> = {}): ContentLists<T> =>
  Object.fromEntries(Object.entries(lists).filter(([key]) => !isSearchKey(key)));

/**
 * Makes the reducer for the lists of one content type, which expire after 15 minutes. A response is
 * stored under the `list` parameter of its request (`listKey`), by default under the id of the
 * category.
 */
export function cmsCollection<T extends Item>(
  schema: string,
  settings: CollectionSettings = { expirationTime: 900 },
): Reducer<ContentLists<T>, UnknownAction> {
  const lists = mapReducers(
    (action) => paramsOf(action)?.list ?? categoryOf(action),
    () => collection<T>(schema, '', settings),
  );
  return (state, action) =>
    lists(stateRestored.match(action) ? withoutSearches(state) : state, action);
}

/** Makes the reducer for the child categories, by the id of their parent. */
export function childCategories(): Reducer<ContentLists, UnknownAction> {
  const lists = mapReducers(filterBy('filter[parent]'), () =>
    collection(CATEGORIES_SCHEMA, '', { expirationTime: 7200 }),
  );

  return (state = {}, action) => {
    if (!screenRetried.match(action)) return lists(state, action);
    const parent = action.payload?.settings?.parentCategory;
    return Object.fromEntries(Object.entries(state).filter(([id]) => id !== parent?.id));
  };
}
