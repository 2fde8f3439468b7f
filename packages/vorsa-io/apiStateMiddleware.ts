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

/** What an action of a request means for the storages and for the list that was asked for. */
function effectOf(action: VorsaAction): VorsaAction | undefined {
  const { type, payload, meta, error } = action;
  // A plain answer is kept whole, by reducers that take the actions of the request themselves.
  if (!meta?.schema || meta.isPlain) return undefined;
  switch (type) {
    case LOAD_REQUEST:
      return error ? undefined : status(action, { busyStatus: 'busy' });
    case LOAD_ERROR:
      return status(action, FAILED);
    case LOAD_SUCCESS:
      if (isDocument(payload)) return storeDocument(payload, meta);
      if (payload === undefined) return status(action, DONE);
      console.warn(`${meta.schema}: the answer holds no data.`);
      return status(action, FAILED);
    case CREATE_SUCCESS:
    case UPDATE_SUCCESS:
      return isDocument(payload) ? storeItems(payload, meta.schema) : undefined;
    default:
      return undefined;
  }
}

/** Turns what is told of a request into changes of the resource store. */
export const apiStateMiddleware: Middleware = () => (next) => (given) => {
  const effect = effectOf(given as VorsaAction);
  if (effect) next(effect);
  return next(given);
};
