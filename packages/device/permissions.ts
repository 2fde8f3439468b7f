import {
  getPermissionsAsync,
  requestPermissionsAsync,
  type NotificationPermissionsStatus,
} from 'expo-notifications';
import {
  canScheduleExactAlarms,
  check,
  checkMultiple,
  openSettings,
  request,
  requestMultiple,
} from 'react-native-permissions';
import { alert } from './alert';
import { onAppState } from './appState';
import { platform } from './platform';
import type { NotificationsResponse, Permissions, PermissionStatus, Rationale } from './types';

const backInTheApp = () =>
  new Promise<void>((resolve) => {
    // A question of the phone that has just been answered makes the app active as well.
    let isAway = false;
    const stop = onAppState((state) => {
      if (state === 'active' && isAway) {
        stop();
        resolve();
      }

      isAway ||= state !== 'active';
    });
  });

async function visitSettings(page?: 'alarms'): Promise<void> {
  const back = backInTheApp();
  await openSettings(page);
  await back;
}

// Only Android asks for it.
const exactAlarms = (): Promise<boolean> =>
  platform === 'android' ? canScheduleExactAlarms() : Promise.resolve(true);

const EXACT = 'android.permission.ACCESS_FINE_LOCATION';
const ROUGH = 'android.permission.ACCESS_COARSE_LOCATION';

/**
 * Android may ignore who asks for the exact place alone, and lets its user give the rough one only.
 * That will do.
 */
async function forPlace(ask: typeof checkMultiple): Promise<PermissionStatus> {
  const { [EXACT]: exact, [ROUGH]: rough } = await ask([EXACT, ROUGH]);
  return rough === 'granted' ? rough : exact;
}

const tell = ({ title, message, buttonPositive }: Rationale) =>
  new Promise<void>((read) => {
    alert(title, message, [{ text: buttonPositive, onPress: read }]);
  });

/**
 * Asked by this library, Android also tells a check whether she has refused for good. The other one
 * hears of that with the next request only.
 */
async function forNotifications(
  ask: () => Promise<NotificationPermissionsStatus>,
): Promise<NotificationsResponse> {
  const { status, canAskAgain } = await ask();
  if (status === 'granted') return { status, settings: {} };
  return { status: canAskAgain ? 'denied' : 'blocked', settings: {} };
}

export const permissions: Permissions = {
  checkMultiple,
  requestMultiple,
  check: (permission) => (permission === EXACT ? forPlace(checkMultiple) : check(permission)),
  async request(permission, rationale) {
    if (permission !== EXACT) return request(permission, rationale);
    if (rationale) await tell(rationale);
    return forPlace(requestMultiple);
  },
  checkNotifications: () => forNotifications(getPermissionsAsync),
  requestNotifications: () => forNotifications(requestPermissionsAsync),
  openSettings: () => visitSettings(),
  canScheduleExactAlarms: exactAlarms,
  async requestExactAlarms() {
    if (await exactAlarms()) return true;
    await visitSettings('alarms');
    return exactAlarms();
  },
};
