import { screenTriedAgain, stateRestored, type UnknownAction } from '@mavlin/core';
import { mapReducers } from '@mavlin/reducers';
import {
  collection,
  type Collection,
  type CollectionSettings,
  type Item,
  type Reference,
} from '@mavlin/vorsa-io';
import type { Reducer } from 'redux';
import { CATEGORIES_SCHEMA } from './constants';
import { isSearchKey } from './listKey';

interface ContentRequest extends UnknownAction {
  meta?: { params?: { query?: Readonly<Record<string, string | undefined>>; list?: string } };
}

const paramsOf = (action: UnknownAction) => (action as ContentRequest).meta?.params;

// The name of a filter holds dots and brackets, so it is no path.
const filterBy = (name: string) => (action: UnknownAction) => paramsOf(action)?.query?.[name];
const categoryOf = filterBy('filter[categories]');

/** The lists of one type of content, by what they answer. */
export type ContentLists<T extends Item = Item> = Readonly<Record<string, Collection<T>>>;

/** What was searched for ends with the app. */
const withoutSearches = <T extends Item>(lists: ContentLists<T> = {}): ContentLists<T> =>
  Object.fromEntries(Object.entries(lists).filter(([key]) => !isSearchKey(key)));

/**
 * The lists of one type of content, each reloaded after a quarter of an hour. A request names its
 * list (`listKey`); without a name that is the one of its category.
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

/** The children of each category. */
export function childCategories(): Reducer<ContentLists, UnknownAction> {
  const lists = mapReducers(filterBy('filter[parent]'), () =>
    collection(CATEGORIES_SCHEMA, '', { expirationTime: 7200 }),
  );

  return (state = {}, action) => {
    if (!screenTriedAgain.match(action)) return lists(state, action);
    const parent = action.payload?.settings?.['parentCategory'] as Partial<Reference> | undefined;
    return Object.fromEntries(Object.entries(state).filter(([id]) => id !== parent?.id));
  };
}
