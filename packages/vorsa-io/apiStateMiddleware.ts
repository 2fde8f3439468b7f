import type { Middleware } from 'redux';
import {
  CREATE_SUCCESS,
  LOAD_ERROR,
  LOAD_REQUEST,
  LOAD_SUCCESS,
  REFERENCE_STATUS,
  UPDATE_SUCCESS,
  type VorsaAction,
} from './actions';
import { isDocument } from './readDocument';
import type { ResourceStatus } from './status';
import { storeDocument, storeItems } from './storeDocument';

const DONE = { validationStatus: 'valid', busyStatus: 'idle', error: false } as const;
const FAILED = { validationStatus: 'invalid', busyStatus: 'idle', error: true } as const;

const status = ({ meta }: VorsaAction, payload: Partial<ResourceStatus>): VorsaAction => ({
  type: REFERENCE_STATUS,
  meta,
  payload,
});

/** Returns the change of the storages and the requested list for an action of a request. */
function effectOf(action: VorsaAction): VorsaAction | undefined {
  const { type, payload, meta, error } = action;
  // Plain JSON is kept by reducers that handle the actions of the request themselves.
  if (!meta?.schema || meta.isPlain) return undefined;
  switch (type) {
    case LOAD_REQUEST:
      return error ? undefined : status(action, { busyStatus: 'busy' });
    case LOAD_ERROR:
      return status(action, FAILED);
    case LOAD_SUCCESS:
      if (isDocument(payload)) return storeDocument(payload, meta);
      if (payload === undefined) return status(action, DONE);
      console.warn(`${meta.schema}: the response holds no data.`);
      return status(action, FAILED);
    case CREATE_SUCCESS:
    case UPDATE_SUCCESS:
      return isDocument(payload) ? storeItems(payload, meta.schema) : undefined;
    default:
      return undefined;
  }
}

/** Updates the resource store with the actions of requests. */
export const apiStateMiddleware: Middleware = () => (next) => (given) => {
  const effect = effectOf(given as VorsaAction);
  if (effect) next(effect);
  return next(given);
};
