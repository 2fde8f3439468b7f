import { REHYDRATED, type UnknownAction } from '@mavlin/core';
import { mapReducers } from '@mavlin/reducers';
import { collection, type Collection, type CollectionSettings } from '@mavlin/vorsa-io';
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

type Lists = Readonly<Record<string, Collection>>;

/** What was searched for ends with the app. */
const withoutSearches = (lists: Lists = {}): Lists =>
  Object.fromEntries(Object.entries(lists).filter(([key]) => !isSearchKey(key)));

/**
 * The lists of one type of content, each loaded anew after a quarter of an hour. A request names
 * its list (`listKey`); without a name that is the one of its category.
 */
export function cmsCollection(
  schema: string,
  settings: CollectionSettings = { expirationTime: 900 },
): Reducer<Lists, UnknownAction> {
  const lists = mapReducers(
    (action) => paramsOf(action)?.list ?? categoryOf(action),
    () => collection(schema, '', settings),
  );
  return (state, action) =>
    lists(action.type === REHYDRATED ? withoutSearches(state) : state, action);
}

/** The children of each category. */
export const childCategories = () =>
  mapReducers(filterBy('filter[parent]'), () =>
    collection(CATEGORIES_SCHEMA, '', { expirationTime: 7200 }),
  );
