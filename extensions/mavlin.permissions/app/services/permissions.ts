import { permissions as device, type Permission, type PermissionStatus } from '@mavlin/device';
import { RESULTS } from '../constants';

export type PermissionResults = Readonly<Record<string, PermissionStatus>>;

export const { check, openSettings, request } = device;

/** What fails is written down; the caller gets nothing instead of an error. */
async function logged<T>(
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

/** The result of one permission; of several a record of results. */
export function checkPermissions(permission: Permission): Promise<PermissionStatus | undefined>;

export function checkPermissions(
  ...permissions: Permission[]
): Promise<PermissionResults | undefined>;

export function checkPermissions(
  ...permissions: Permission[]
): Promise<PermissionStatus | PermissionResults | undefined> {
  const [first, ...others] = permissions;
  return logged('Check', permissions, async () =>
    first && !others.length ? device.check(first) : device.checkMultiple(permissions),
  );
}

/** Asks the user for those that can still be asked for. */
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
  const open = permissions.filter((permission) => results[permission] === RESULTS.DENIED);
  const [first, ...others] = open;
  if (!first) return results;

  return logged('Request', open, async () => ({
    ...results,
    ...(others.length
      ? await device.requestMultiple(open)
      : { [first]: await device.request(first) }),
  }));
}
