import type { DeviceRecord } from './types';

/**
 * Records what the app has done with the device. Only sample builds for the browser do that, as
 * `window.device`, for walks through the app to read.
 */
export function record<Kind extends keyof DeviceRecord>(
  _kind: Kind,
  _what: DeviceRecord[Kind][number],
): void {}
