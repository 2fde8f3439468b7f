import { alert } from './alert';
import type { Permissions, PermissionStatus } from './types';
import { storage } from './storage';

interface Source {
  check(): Promise<PermissionStatus>;
  request(): Promise<PermissionStatus>;
}

/** What only the browser can allow. `use` tries it, which makes the browser ask. */
function browserPermission(
  name: 'camera' | 'geolocation' | 'notifications',
  use: () => Promise<PermissionStatus>,
): Source {
  return {
    async check() {
      // Not every browser can tell before it has asked.
      const state = await navigator.permissions.query({ name: name as PermissionName }).then(
        (found) => found.state,
        () => 'prompt',
      );
      return state === 'granted' ? 'granted' : state === 'denied' ? 'blocked' : 'denied';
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

const ANSWERS = 'device.permissions';

const readAnswers = async (): Promise<Readonly<Record<string, PermissionStatus>>> => {
  try {
    return JSON.parse((await storage.getItem(ANSWERS)) ?? '{}');
  } catch {
    return {};
  }
};

/**
 * What a browser doesn't know, as the photo library: the app asks as a phone would, and remembers
 * the answer.
 */
function ownPermission(name: string, question: string): Source {
  return {
    check: async () => (await readAnswers())[name] ?? 'denied',
    request: () =>
      new Promise((resolve) => {
        const answer = (status: PermissionStatus) => async () => {
          // What can't be kept is asked again another time.
          await storage
            .setItem(ANSWERS, JSON.stringify({ ...(await readAnswers()), [name]: status }))
            .catch(console.warn);
          resolve(status);
        };

        alert(question, '', [
          { text: "Don't allow", style: 'cancel', onPress: answer('blocked') },
          { text: 'Allow', onPress: answer('granted') },
        ]);
      }),
  };
}

const alarms = ownPermission('alarms', 'Allow Nuvelle to set alarms and reminders?');

function sourceOf(permission: string): Source {
  if (permission.endsWith('CAMERA')) return camera;
  if (permission.includes('LOCATION')) return position;
  if (permission.endsWith('TRACKING_TRANSPARENCY')) {
    return ownPermission('tracking', 'Allow Nuvelle to track your activity in other apps?');
  }

  return ownPermission('photos', 'Allow Nuvelle to use the photos and files on your device?');
}

const check = (permission: string) => sourceOf(permission).check();
const request = (permission: string) => sourceOf(permission).request();

async function each(
  permissions: readonly string[],
  ask: (permission: string) => Promise<PermissionStatus>,
): Promise<Record<string, PermissionStatus>> {
  const results: Record<string, PermissionStatus> = {};
  // One after the other: two dialogs at once would hide each other.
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
      alert(
        'Settings of Nuvelle',
        'Position, camera and notifications are set in your browser, beside the address of this page.',
        [
          {
            text: 'Ask again for the rest',
            onPress: async () => {
              await storage.removeItem(ANSWERS);
              resolve();
            },
          },
          {
            text: 'Close',
            style: 'cancel',
            onPress: () => {
              resolve();
            },
          },
        ],
      );
    }),
  canScheduleExactAlarms: async () => (await alarms.check()) === 'granted',
  requestExactAlarms: async () =>
    (await alarms.check()) === 'granted' || (await alarms.request()) === 'granted',
};
