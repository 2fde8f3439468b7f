import { isObject, isRecord } from '@mavlin/values';
import { getStatus, hasStatus } from './status';

// The slice, a field in it, and a list under a key of that field.
const MAX_DEPTH = 3;

/** Finds the list or resource for which a request was sent, by the number in its status. */
export function findRequested(state: object, order: number, depth = MAX_DEPTH): object | undefined {
  if (hasStatus(state)) return getStatus(state)?.order === order ? state : undefined;
  if (!depth || !isRecord(state)) return undefined;

  for (const part of Object.values(state)) {
    const found = isObject(part) ? findRequested(part, order, depth - 1) : undefined;
    if (found) return found;
  }

  return undefined;
}
