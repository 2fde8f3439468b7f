/** The parameters that distinguish the lists of one content type. */
export interface ListOptions {
  category?: { id?: string };
  sortField?: string;
  sortOrder?: string;
  searchText?: string;
}

const SEARCH_SEPARATOR = '?';

/**
 * The key under which the store keeps a list. It contains the category, the language, the order and
 * the search, but not the position of the device: a list sorted by distance is replaced when the
 * user moves.
 */
export function listKey(
  { category, sortField, sortOrder, searchText }: ListOptions,
  channelId?: number,
): string {
  const order = sortField && `${sortField} ${sortOrder}`;
  return (
    [category?.id, channelId, order].join('/') + (searchText ? SEARCH_SEPARATOR + searchText : '')
  );
}

export const isSearchKey = (key: string): boolean => key.includes(SEARCH_SEPARATOR);
