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
    // The app also becomes active when the phone's own permission dialog closes. So it must have
    // been left first.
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

// Only Android has this permission.
const canUseExactAlarms = (): Promise<boolean> =>
  platform === 'android' ? canScheduleExactAlarms() : Promise.resolve(true);

const EXACT_LOCATION = 'android.permission.ACCESS_FINE_LOCATION';
const ROUGH_LOCATION = 'android.permission.ACCESS_COARSE_LOCATION';

/**
 * Checks or requests both location permissions. Android may ignore a request for the exact location
 * alone, and lets the user allow the rough one only. That is enough.
 */
async function forLocation(ask: typeof checkMultiple): Promise<PermissionStatus> {
  const { [EXACT_LOCATION]: exact, [ROUGH_LOCATION]: rough } = await ask([
    EXACT_LOCATION,
    ROUGH_LOCATION,
  ]);
  return rough === 'granted' ? rough : exact;
}

const showRationale = ({ title, message, buttonPositive }: Rationale) =>
  new Promise<void>((resolve) => {
    alert(title, message, [{ text: buttonPositive, onPress: resolve }]);
  });

/**
 * Uses expo-notifications, since its check also tells whether the user has refused for good. With
 * react-native-permissions only the next request would tell.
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
  check: (permission) =>
    permission === EXACT_LOCATION ? forLocation(checkMultiple) : check(permission),
  async request(permission, rationale) {
    if (permission !== EXACT_LOCATION) return request(permission, rationale);
    if (rationale) await showRationale(rationale);
    return forLocation(requestMultiple);
  },
  checkNotifications: () => forNotifications(getPermissionsAsync),
  requestNotifications: () => forNotifications(requestPermissionsAsync),
  openSettings: () => visitSettings(),
  canScheduleExactAlarms: canUseExactAlarms,
  async requestExactAlarms() {
    if (await canUseExactAlarms()) return true;
    await visitSettings('alarms');
    return canUseExactAlarms();
  },
};
