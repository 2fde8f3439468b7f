import { clear, find, type RequestParams } from '@mavlin/vorsa-io';
import { FAVORITES_TAG, type FavoriteItem } from '../state';

/**
 * Loads the items of the given favourites. Without any, it clears the list and sends no request.
 */
export const fetchFavoritesData = (
  schema: string,
  favoriteItems: readonly FavoriteItem[] = [],
  params: RequestParams = {},
  tag = FAVORITES_TAG,
) =>
  favoriteItems.length
    ? find(schema, tag, { ...params, query: { 'filter[id]': favoriteItems.map(({ id }) => id) } })
    : clear(schema, tag);
