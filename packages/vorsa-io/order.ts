import type { VorsaAction } from './actions';
import { getStatus, type ResourceStatus, type Value } from './status';

let last = 0;

/**
 * Numbers requests, clears and what is called out of date. A value remembers the newest, so what
 * comes late is known by its number.
 */
export const nextOrder = (): number => ++last;

const orderOf = ({ meta }: VorsaAction): number => meta?.order ?? Infinity;

/** Whether a newer request, or a clear, has overtaken the one that the action belongs to. */
export const isOutdated = (action: VorsaAction, value: Value): boolean =>
  orderOf(action) < (getStatus(value)?.order ?? 0);

/**
 * How a value stands after an answer. One that was called out of date while the answer was on its
 * way has to be loaded again.
 */
export const statusAfter = (answer: VorsaAction, value: Value): Partial<ResourceStatus> => ({
  validationStatus: orderOf(answer) < (getStatus(value)?.validFrom ?? 0) ? 'invalid' : 'valid',
  busyStatus: 'idle',
  error: false,
});
