import { getCollectionParams, type Item } from '@mavlin/vorsa-io';
import type { Category, ListOptions } from '../state';

export type ContentQuery = Readonly<Record<string, string | number | undefined>>;

export interface FetchOptions extends ListOptions {
  category?: Partial<Category>;
}

interface Position {
  latitude: number;
  longitude: number;
}

interface QueryContext {
  channelId?: number;
  position?: Position;
}

/** The query for the items of a list. Undefined values are left out of the URL. */
export const contentQuery = (
  { category, searchText = '', ...order }: FetchOptions,
  { channelId, position }: QueryContext,
): ContentQuery => ({
  'filter[categories]': category?.id,
  'filter[channels]': channelId,
  query: searchText,
  ...sortQuery(order, position),
});

function sortQuery({ sortField, sortOrder }: FetchOptions, position?: Position): ContentQuery {
  if (!sortField) return {};
  const inOrder = (field: string) => (sortOrder === 'ascending' ? field : `-${field}`);
  if (sortField !== 'location') return { sort: inOrder(sortField) };
  if (!position?.latitude || !position.longitude) return { sort: 'name' };

  return {
    sort: inOrder('location'),
    latitude: position.latitude,
    longitude: position.longitude,
  };
}

/** The position with which a list was requested, if it is sorted by distance. */
export function positionOfList(list: readonly Item[]): Position | undefined {
  const { latitude, longitude } = (getCollectionParams(list)?.['query'] ?? {}) as Partial<Position>;
  return latitude && longitude ? { latitude, longitude } : undefined;
}

/** About a hundred metres, in degrees. The position of a phone varies even if it doesn't move. */
const TOLERANCE = 0.001;

export const isNear = (a: Position, b: Position): boolean =>
  Math.abs(a.latitude - b.latitude) < TOLERANCE && Math.abs(a.longitude - b.longitude) < TOLERANCE;
