import type { UnknownAction } from '@mavlin/core';
import { mapReducers } from '@mavlin/reducers';
import { collection, type CollectionSettings } from '@mavlin/vorsa-io';
import { CATEGORIES_SCHEMA } from './constants';

interface QueryAction extends UnknownAction {
  meta?: { params?: { query?: Readonly<Record<string, string | undefined>> } };
}

// The name of a filter holds dots and brackets, so it is no path.
const queryKey = (name: string) => (action: UnknownAction) =>
  (action as QueryAction).meta?.params?.query?.[name];

/** One list of items per category, each loaded anew after a quarter of an hour. */
export const cmsCollection = (
  schema: string,
  settings: CollectionSettings = { expirationTime: 900 },
) => mapReducers(queryKey('filter[categories]'), () => collection(schema, '', settings));

/** The children of each category. */
export const childCategories = () =>
  mapReducers(queryKey('filter[parent]'), () =>
    collection(CATEGORIES_SCHEMA, '', { expirationTime: 7200 }),
  );
