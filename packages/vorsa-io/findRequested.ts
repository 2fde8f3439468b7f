import { isObject, isRecord } from '@mavlin/values';
import { getStatus, hasStatus } from './status';

// Slice, part, and one list of many in it.
const DEEPEST = 3;

/** What a request is to fill: the list, or the one answer, on which it has left its number. */
export function findRequested(state: object, order: number, depth = DEEPEST): object | undefined {
  if (hasStatus(state)) return getStatus(state)?.order === order ? state : undefined;
  if (!depth || !isRecord(state)) return undefined;

  for (const part of Object.values(state)) {
    const found = isObject(part) ? findRequested(part, order, depth - 1) : undefined;
    if (found) return found;
  }

  return undefined;
}
