import type { Thunk } from '@mavlin/core';
import { invalidate, type Reference, type Resource } from '@mavlin/vorsa-io';
import { ext } from '../ext';

const contentTypeOf = (category: Resource): string | undefined =>
  (category.relationships?.['schema']?.data as Reference | null | undefined)?.id;

/** Marks the lists of every kind of content that a loaded category holds as out of date. */
export const invalidateLoadedCollections = (): Thunk<Promise<unknown>> => (dispatch, getState) => {
  const types = new Set(Object.values(getState()[ext()].categories).map(contentTypeOf));
  return Promise.all(
    [...types].filter((type) => type !== undefined).map((type) => dispatch(invalidate(type))),
  );
};
