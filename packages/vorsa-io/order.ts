import type { VorsaAction } from './actions';
import { getStatus, type Value } from './status';

let last = 0;

/** Numbers requests and clears. A value remembers the newest that has changed it, so what comes late is known by its number. */
export const nextOrder = (): number => ++last;

/** Whether a newer request, or a clear, has overtaken the one that the action belongs to. */
export const isOutdated = (action: VorsaAction, value: Value): boolean => (action.meta?.order ?? Infinity) < (getStatus(value)?.order ?? 0);
