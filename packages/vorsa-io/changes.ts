import { applyToAll } from '@mavlin/reducers';
import {
  ANY_TAG,
  CHECK_EXPIRATION,
  FORGET_LOADED,
  REFERENCE_CLEAR,
  REFERENCE_STATUS,
  type VorsaAction,
} from './actions';
import { nextOrder } from './order';

/** Marks what is stored of a type as out of date: one list, or all of them. */
export function invalidate(schema: string, tag = ANY_TAG): VorsaAction {
  const action = {
    type: REFERENCE_STATUS,
    meta: { schema, tag },
    payload: { validationStatus: 'invalid', validFrom: nextOrder() },
  };
  return tag === ANY_TAG ? applyToAll(action) : action;
}

/** Empties a list. An answer still on its way will not fill it again. */
export const clear = (schema: string, tag = ''): VorsaAction => ({
  type: REFERENCE_CLEAR,
  meta: { schema, tag, order: nextOrder() },
});

/** What an extension has loaded can't be used: its screens load all of it anew. */
export const forgetLoaded = (extensionId: string): VorsaAction =>
  applyToAll({ type: FORGET_LOADED, payload: extensionId });

/** Marks every list whose time has passed as out of date. */
export const checkExpiration = (): VorsaAction => applyToAll({ type: CHECK_EXPIRATION });
