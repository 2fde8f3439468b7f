import { cloneStatus, getStatus, hasStatus, setStatus, updateStatus } from '@mavlin/vorsa-io';

// The resource store attaches a "status" to each list: whether it is loading or has failed, and
// where its next page is. Here it is called loading state, since a status is a post on the wall.

export const hasLoadingState = hasStatus;

/** Copies the loading state to a list that was derived from another one. */
export function keepLoadingState<List extends object>(from: object, list: List): List {
  if (list !== from) cloneStatus(from, list);
  return list;
}

/** Sets the URL of a list's next page. */
export const withNextPage = <List extends object>(list: List, next: string | null): List =>
  setStatus(list, updateStatus(getStatus(list), { links: { next } }));
