import type { VorsaAction } from './actions';
import { getStatus, type ResourceStatus, type Value } from './status';

let last = 0;

/**
 * A number for a request, a clear or an invalidation. The status of a value keeps the latest one,
 * so that a response to an older request is recognised.
 */
export const nextOrder = (): number => ++last;

const orderOf = ({ meta }: VorsaAction): number => meta?.order ?? Infinity;

/** Whether the action belongs to a request after which the value was cleared or requested again. */
export const isOutdated = (action: VorsaAction, value: Value): boolean =>
  orderOf(action) < (getStatus(value)?.order ?? 0);

/**
 * The status of a value after a response. If the value was invalidated after the request was sent,
 * it stays invalid and has to be loaded again.
 */
export const statusAfter = (response: VorsaAction, value: Value): Partial<ResourceStatus> => ({
  validationStatus: orderOf(response) < (getStatus(value)?.validFrom ?? 0) ? 'invalid' : 'valid',
  busyStatus: 'idle',
  error: false,
});
