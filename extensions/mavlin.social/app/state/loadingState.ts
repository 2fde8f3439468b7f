import { cloneStatus, getStatus, hasStatus, setStatus, updateStatus } from '@mavlin/vorsa-io';

// The resource store calls it a status how a list stands: whether it is loading, has failed, goes
// on. On the wall that word belongs to what members write.

export const hasLoadingState = hasStatus;

/** Lets a list that was made from another one stand as that one does. */
export function keepLoadingState<List extends object>(from: object, list: List): List {
  if (list !== from) cloneStatus(from, list);
  return list;
}

/** Says where the next page of a list is. */
export const withNextPage = <List extends object>(list: List, next: string | null): List =>
  setStatus(list, updateStatus(getStatus(list), { links: { next } }));
