import type { Thunk } from '@mavlin/core';
import { invalidate, type Reference, type Resource } from '@mavlin/vorsa-io';
import { ext } from '../ext';
import { CATEGORIES_SCHEMA } from '../state';

const contentTypeOf = (category: Resource): string | undefined =>
  (category.relationships?.['schema']?.data as Reference | null | undefined)?.id;

/**
 * Marks the categories as outdated, together with the lists of all content types that they contain.
 */
export const invalidateLoadedCollections = (): Thunk<Promise<unknown>> => (dispatch, getState) => {
  const types = new Set(Object.values(getState()[ext()].categories).map(contentTypeOf));
  return Promise.all(
    [CATEGORIES_SCHEMA, ...types]
      .filter((type) => type !== undefined)
      .map((type) => dispatch(invalidate(type))),
  );
};
