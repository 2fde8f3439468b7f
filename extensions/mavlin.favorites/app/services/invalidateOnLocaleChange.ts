import { invalidate } from '@mavlin/vorsa-io';
import { createLocaleChangedMiddleware } from 'mavlin.i18n';
import { ext } from '../ext';
import { FAVORITES_TAG } from '../state';

/** Marks all favourites as outdated when the language changes. */
export const invalidateOnLocaleChange = createLocaleChangedMiddleware(({ dispatch, getState }) => {
  for (const schema of Object.keys(getState()[ext()].schemas)) {
    dispatch(invalidate(schema, FAVORITES_TAG));
  }
});
