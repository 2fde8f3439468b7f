import { invalidate } from '@mavlin/vorsa-io';
import { createLocaleChangedMiddleware } from 'mavlin.i18n';
import { ext } from '../ext';
import { FAVORITES_TAG } from '../state';

/**
 * In another language all favourites are reloaded, also those of a type whose list was never open.
 */
export const followLanguage = createLocaleChangedMiddleware(({ dispatch, getState }) => {
  for (const schema of Object.keys(getState()[ext()].schemas)) {
    dispatch(invalidate(schema, FAVORITES_TAG));
  }
});
