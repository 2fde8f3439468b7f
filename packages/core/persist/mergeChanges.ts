import { isRecord, ownValue } from '@mavlin/values';
import { hasStatus } from '@mavlin/vorsa-io';

/** Compared as JSON, since saving drops the fields that are undefined. */
const isSame = (a: unknown, b: unknown): boolean =>
  a === b || JSON.stringify(a) === JSON.stringify(b);

/** Whether the fields of a record belong together, as those of an article or a sound do. */
const isEntity = (value: object): boolean => 'id' in value;

/**
 * A three-way merge: `local` with everything that has changed from `base` to `remote`. It is for a
 * slice that another page of the app has written while this page changed it, too.
 *
 * Neither version can be taken as a whole: each lacks what was just done in the other page, and the
 * remote one also lacks the status of the lists, which is not saved. So records are merged key by
 * key. Entities are taken whole from one side, since a mixture of two articles would be neither.
 */
export function mergeChanges(local: unknown, base: unknown, remote: unknown): unknown {
  if (remote === local || hasStatus(local as object | undefined)) return local;

  const areMergeable = isRecord(local) && isRecord(remote) && !isEntity(local);
  if (!areMergeable) {
    const hasRemoteChange = !isSame(remote, base) && !isSame(remote, local);
    return hasRemoteChange ? remote : local;
  }

  const merged: Record<string, unknown> = {};
  const baseRecord = isRecord(base) ? base : {};
  let hasChanged = false;
  for (const name of new Set([...Object.keys(local), ...Object.keys(remote)])) {
    const localValue = ownValue(local, name);
    const value = mergeChanges(localValue, ownValue(baseRecord, name), ownValue(remote, name));
    if (value !== undefined) merged[name] = value;
    hasChanged ||= value !== localValue;
  }

  // Without a change it stays the same object, so that no screen re-renders.
  return hasChanged ? merged : local;
}
