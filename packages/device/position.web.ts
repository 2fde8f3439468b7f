import type { DevicePosition } from './types';

export const getCurrentPosition = (): Promise<DevicePosition> =>
  new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(resolve, reject, { timeout: 10_000 });
  });
