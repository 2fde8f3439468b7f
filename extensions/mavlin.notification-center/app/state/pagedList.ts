import type { UnknownAction } from '@mavlin/core';
import { isRecord } from '@mavlin/values';
import {
  canHandleAction,
  CREATE_SUCCESS,
  getStatus,
  isAppendMode,
  LOAD_SUCCESS,
  RESOLVED_ENDPOINT,
  resource,
  setStatus,
  updateStatus,
  type VorsaAction,
} from '@mavlin/vorsa-io';

/**
 * A reducer for a list of the notification service, which sends it in pages: { data, paging: { next
 * } }. Items for which `read` returns undefined are left out. In append mode the first page only
 * renews the beginning of the list.
 */
export function pagedList<T extends { readonly id: unknown }>(
  schema: string,
  read: (item: unknown) => T | undefined,
) {
  const reduceList = resource<readonly T[]>(schema, []);

  return (state: readonly T[] | undefined, given: UnknownAction): readonly T[] => {
    const action = given as VorsaAction;
    if (!canHandleAction(action, schema)) return reduceList(state, given);
    // The response is the new item, not the list, so the list has to be reloaded.
    if (action.type === CREATE_SUCCESS) {
      const list = reduceList(state, { ...action, payload: state });
      return setStatus(list, updateStatus(getStatus(list), { validationStatus: 'invalid' }));
    }

    if (action.type !== LOAD_SUCCESS) return reduceList(state, given);

    const { data, paging } = isRecord(action.payload) ? action.payload : {};
    const items = (Array.isArray(data) ? data : []).flatMap((item) => read(item) ?? []);
    const loaded = isAppendMode(action) ? (state ?? []) : [];
    const isNextPage = !!action.meta?.options?.[RESOLVED_ENDPOINT];
    const end = loaded.findIndex(({ id }) => id === items.at(-1)?.id);
    if (!isNextPage && end >= 0) {
      return reduceList(state, { ...action, payload: [...items, ...loaded.slice(end + 1)] });
    }

    // A first page that doesn't reach the list replaces it, since some between them may be missing.
    const before = isNextPage ? loaded : [];
    // Pages overlap if something was sent in between.
    const added = items.filter(({ id }) => !before.some((item) => item.id === id));
    const next = reduceList(state, { ...action, payload: [...before, ...added] });
    const link = isRecord(paging) && typeof paging['next'] === 'string' ? paging['next'] : null;

    return next === state
      ? next
      : setStatus(next, updateStatus(getStatus(next), { links: { next: link } }));
  };
}
