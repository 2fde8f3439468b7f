import { panels } from './panels';
import type { Permissions, PermissionStatus } from './types';

/** For the states of the browser. Any other one means that it will ask the user. */
const STATUS: Readonly<Record<string, PermissionStatus | undefined>> = {
  granted: 'granted',
  denied: 'blocked',
};

interface Source {
  check(): Promise<PermissionStatus>;
  request(): Promise<PermissionStatus>;
}

/** A permission of the browser. `use` uses the feature, which makes the browser ask the user. */
function browserPermission(
  name: 'camera' | 'geolocation' | 'notifications',
  use: () => Promise<PermissionStatus>,
): Source {
  return {
    async check() {
      // Some browsers can't report the state of every permission.
      const state = await navigator.permissions.query({ name: name as PermissionName }).then(
        (found) => found.state,
        () => 'prompt',
      );
      return STATUS[state] ?? 'denied';
    },
    request: use,
  };
}

const camera = browserPermission('camera', async () => {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    for (const track of stream.getTracks()) track.stop();
    return 'granted';
  } catch (error) {
    return (error as Error).name === 'NotAllowedError' ? 'blocked' : 'unavailable';
  }
});

const position = browserPermission(
  'geolocation',
  () =>
    new Promise((resolve) => {
      const refused = ({ code, PERMISSION_DENIED }: GeolocationPositionError) => {
        resolve(code === PERMISSION_DENIED ? 'blocked' : 'granted');
      };

      navigator.geolocation.getCurrentPosition(
        () => {
          resolve('granted');
        },
        refused,
        { timeout: 5000 },
      );
    }),
);

const notifications = browserPermission('notifications', async () => {
  if (typeof Notification === 'undefined') return 'unavailable';
  return (await Notification.requestPermission()) === 'granted' ? 'granted' : 'blocked';
});

// For photos, files and alarms. They need no permission: the user picks each file herself.
const freeToUse: Source = {
  check: () => Promise.resolve('granted'),
  request: () => Promise.resolve('granted'),
};

function sourceOf(permission: string): Source {
  if (permission.endsWith('CAMERA')) return camera;
  return permission.includes('LOCATION') ? position : freeToUse;
}

const check = (permission: string) => sourceOf(permission).check();
const request = (permission: string) => sourceOf(permission).request();

async function each(
  permissions: readonly string[],
  ask: (permission: string) => Promise<PermissionStatus>,
): Promise<Record<string, PermissionStatus>> {
  const results: Record<string, PermissionStatus> = {};
  // One after the other, since two dialogs at once would hide each other.
  for (const permission of permissions) results[permission] = await ask(permission);
  return results;
}

export const permissions: Permissions = {
  check,
  request,
  checkMultiple: (all) => each(all, check),
  requestMultiple: (all) => each(all, request),
  checkNotifications: async () => ({ status: await notifications.check(), settings: {} }),
  requestNotifications: async () => ({ status: await notifications.request(), settings: {} }),
  openSettings: () =>
    new Promise((resolve) => {
      panels.show({ kind: 'browserSettings', onClose: resolve });
    }),
  canScheduleExactAlarms: () => Promise.resolve(true),
  requestExactAlarms: () => Promise.resolve(true),
};
