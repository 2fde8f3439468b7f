import { clear, find, type RequestParams } from '@mavlin/vorsa-io';
import { FAVORITES_TAG, type FavoriteItem } from '../state';

/**
 * Loads the records of favourites; without any, the list of them is emptied and nothing is asked
 * for.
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
