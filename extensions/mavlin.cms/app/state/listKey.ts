/** What a list of content answers. */
export interface ListOptions {
  category?: { id?: string };
  sortField?: string;
  sortOrder?: string;
  searchText?: string;
}

const SEARCH = '?';

/**
 * The name under which a list is kept: the same category in another language or order, or searched
 * for something, is another list. Where the device is makes none: what is near stays one list.
 */
export function listKey(
  { category, sortField, sortOrder, searchText }: ListOptions,
  channelId?: number,
): string {
  const order = sortField && `${sortField} ${sortOrder}`;
  return [category?.id, channelId, order].join('/') + (searchText ? SEARCH + searchText : '');
}

export const isSearchKey = (key: string): boolean => key.includes(SEARCH);
