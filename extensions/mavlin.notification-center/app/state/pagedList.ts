import type { UnknownAction } from '@mavlin/core';
import { isRecord } from '@mavlin/values';
import {
  canHandleAction,
  CREATE_SUCCESS,
  getStatus,
  isAppendMode,
  LOAD_SUCCESS,
  resource,
  setStatus,
  updateStatus,
  type VorsaAction,
} from '@mavlin/vorsa-io';

/**
 * A list of the notification service, which sends it in pages: { data, paging: { next } }. `read`
 * leaves out what is none of its items.
 */
export function pagedList<T>(schema: string, read: (item: unknown) => T | undefined) {
  const keep = resource<readonly T[]>(schema, []);

  return (state: readonly T[] | undefined, given: UnknownAction): readonly T[] => {
    const action = given as VorsaAction;
    if (!canHandleAction(action, schema)) return keep(state, given);
    // The answer is the one new item, not the list.
    if (action.type === CREATE_SUCCESS) {
      const list = keep(state, { ...action, payload: state });
      return setStatus(list, updateStatus(getStatus(list), { validationStatus: 'invalid' }));
    }

    if (action.type !== LOAD_SUCCESS) return keep(state, given);

    const { data, paging } = isRecord(action.payload) ? action.payload : {};
    const items = (Array.isArray(data) ? data : []).flatMap((item) => read(item) ?? []);
    const next = keep(state, {
      ...action,
      payload: isAppendMode(action) ? [...(state ?? []), ...items] : items,
    });
    const link = isRecord(paging) && typeof paging['next'] === 'string' ? paging['next'] : null;

    return next === state
      ? next
      : setStatus(next, updateStatus(getStatus(next), { links: { next: link } }));
  };
}
