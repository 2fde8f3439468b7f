import {
  canScheduleExactAlarms, check, checkMultiple, checkNotifications, openSettings, request, requestMultiple, requestNotifications,
} from 'react-native-permissions';
import { onAppState } from './appState';
import { platform } from './platform';
import type { Permissions } from './types';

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
