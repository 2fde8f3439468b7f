import {
  canScheduleExactAlarms, check, checkMultiple, checkNotifications, openSettings, request, requestMultiple, requestNotifications,
  type NotificationsResponse, type Permission, type PermissionStatus, type Rationale,
} from 'react-native-permissions';
import { onAppState } from './appState';
import { platform } from './platform';

export type { NotificationsResponse, Permission, PermissionStatus };

export interface Permissions {
  check(permission: Permission): Promise<PermissionStatus>;
  checkMultiple(permissions: Permission[]): Promise<Record<string, PermissionStatus>>;
  /** `rationale` is shown on Android when the user has refused before. */
  request(permission: Permission, rationale?: Rationale): Promise<PermissionStatus>;
  requestMultiple(permissions: Permission[]): Promise<Record<string, PermissionStatus>>;
  checkNotifications(): Promise<NotificationsResponse>;
  requestNotifications(): Promise<NotificationsResponse>;
  /** Opens the app's page of the device settings. */
  openSettings(): Promise<void>;
  /** Whether the app may wake the phone at an exact time; reminders need it. */
  canScheduleExactAlarms(): Promise<boolean>;
  /** Leads the user to that setting. Tells what it is once the user is back. */
  requestExactAlarms(): Promise<boolean>;
}

const backInTheApp = () => new Promise<void>((resolve) => {
  const stop = onAppState((state) => {
    if (state !== 'active') return;
    stop();
    resolve();
  });
});

// Only Android asks for it.
const exactAlarms = (): Promise<boolean> => (platform === 'android' ? canScheduleExactAlarms() : Promise.resolve(true));

export const permissions: Permissions = {
  check, checkMultiple, checkNotifications, request, requestMultiple,
  requestNotifications: () => requestNotifications(),
  openSettings: () => openSettings(),
  canScheduleExactAlarms: exactAlarms,
  async requestExactAlarms() {
    if (await exactAlarms()) return true;
    const back = backInTheApp();
    await openSettings('alarms');
    await back;
    return exactAlarms();
  },
};
