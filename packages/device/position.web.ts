import type { DevicePosition } from './position';

export const getCurrentPosition = (): Promise<DevicePosition> =>
  new Promise((resolve, reject) => { navigator.geolocation.getCurrentPosition(resolve, reject, { timeout: 10_000 }); });
