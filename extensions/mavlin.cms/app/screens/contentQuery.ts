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

interface Surroundings {
  channelId?: number;
  position?: Position;
}

/** The query of a list's items; a key without value is left out of the address. */
export const contentQuery = (
  { category, searchText = '', ...order }: FetchOptions,
  { channelId, position }: Surroundings,
): ContentQuery => ({
  'filter[categories]': category?.id,
  'filter[channels]': channelId,
  query: searchText,
  ...sorting(order, position),
});

function sorting({ sortField, sortOrder }: FetchOptions, position?: Position): ContentQuery {
  if (!sortField) return {};
  const inOrder = (field: string) => (sortOrder === 'ascending' ? field : `-${field}`);
  if (sortField !== 'location') return { sort: inOrder(sortField) };
  return position?.latitude && position.longitude
    ? {
        sort: inOrder('location'),
        latitude: position.latitude,
        longitude: position.longitude,
      }
    : { sort: 'name' };
}

/** From where a list was last loaded, when it goes by what is near. */
export function positionOfList(list: readonly Item[]): Position | undefined {
  const { latitude, longitude } = (getCollectionParams(list)?.['query'] ?? {}) as Partial<Position>;
  return latitude && longitude ? { latitude, longitude } : undefined;
}

// In degrees: about a hundred metres. A phone that lies still finds itself somewhere else each time.
const NEAR = 0.001;

export const isNear = (a: Position, b: Position): boolean =>
  Math.abs(a.latitude - b.latitude) < NEAR && Math.abs(a.longitude - b.longitude) < NEAR;
