import { permissions as device, type Permission, type PermissionStatus } from '@mavlin/device';
import { RESULTS } from '../constants';

export type PermissionResults = Readonly<Record<string, PermissionStatus>>;

export const { check, openSettings, request } = device;

/** Logs a failure and returns undefined, so that callers need no error handling. */
async function logFailure<T>(
  what: string,
  permissions: readonly Permission[],
  run: () => Promise<T>,
): Promise<T | undefined> {
  try {
    return await run();
  } catch (error) {
    console.warn(
      `${what} ${permissions.join(',')} ${permissions.length > 1 ? 'permissions' : 'permission'} failed:`,
      error,
    );
    return undefined;
  }
}

/** Returns the status of one permission, or a record of statuses for several. */
export function checkPermissions(permission: Permission): Promise<PermissionStatus | undefined>;

export function checkPermissions(
  ...permissions: Permission[]
): Promise<PermissionResults | undefined>;

export function checkPermissions(
  ...permissions: Permission[]
): Promise<PermissionStatus | PermissionResults | undefined> {
  const [first, ...others] = permissions;
  return logFailure('Check', permissions, async () =>
    first && !others.length ? device.check(first) : device.checkMultiple(permissions),
  );
}

/** Requests the permissions that the user hasn't decided on yet, and returns the status of all. */
export async function requestPermissions(
  ...permissions: Permission[]
): Promise<PermissionResults | undefined> {
  const checked = await Promise.all(
    permissions.map(
      async (permission) => [permission, await checkPermissions(permission)] as const,
    ),
  );
  const results = Object.fromEntries(
    checked.filter((entry): entry is [Permission, PermissionStatus] => entry[1] !== undefined),
  );
  const undecided = permissions.filter((permission) => results[permission] === RESULTS.DENIED);
  const [first, ...others] = undecided;
  if (!first) return results;

  return logFailure('Request', undecided, async () => ({
    ...results,
    ...(others.length
      ? await device.requestMultiple(undecided)
      : { [first]: await device.request(first) }),
  }));
}
