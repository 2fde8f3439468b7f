import type { DevicePosition } from '@mavlin/device';
import type { Category } from '../state';

export type ContentQuery = Readonly<Record<string, string | number | undefined>>;

export interface FetchOptions {
  category?: Partial<Category>;
  sortField?: string;
  sortOrder?: string;
  searchText?: string;
}

interface Surroundings {
  searchText: string;
  channelId?: number;
  position?: DevicePosition | null;
}

/** The query of a list's items; a key without value is left out of the address. */
export const contentQuery = (
  options: FetchOptions,
  { searchText, channelId, position }: Surroundings,
): ContentQuery => ({
  'filter[categories]': options.category?.id,
  'filter[channels]': channelId,
  query: searchText,
  ...sorting(options, position),
});

function sorting(
  { sortField, sortOrder }: FetchOptions,
  position?: DevicePosition | null,
): ContentQuery {
  if (!sortField) return {};
  const inOrder = (field: string) => (sortOrder === 'ascending' ? field : `-${field}`);
  if (sortField !== 'location') return { sort: inOrder(sortField) };
  const { latitude, longitude } = position?.coords ?? {};
  return latitude && longitude
    ? { sort: inOrder('location'), latitude, longitude }
    : { sort: 'name' };
}

// These change from one request to the next without asking for another list.
const PASSING = ['latitude', 'longitude', 'filter[endTime][gt]', 'filter[publishTime][lt]'];

/** Whether a list that was loaded with one query also answers the other. */
export const isSameList = (loadedWith: ContentQuery = {}, wanted: ContentQuery): boolean =>
  Object.keys({ ...loadedWith, ...wanted }).every(
    (key) => PASSING.includes(key) || String(loadedWith[key] ?? '') === String(wanted[key] ?? ''),
  );
