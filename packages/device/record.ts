import type { DeviceRecord } from './types';

/**
 * In sample builds the browser keeps it as `window.device`, to be read by walks through the app.
 */
export function record<Kind extends keyof DeviceRecord>(
  _kind: Kind,
  _what: DeviceRecord[Kind][number],
): void {}
