import type { DeviceRecord } from './types';

const device: DeviceRecord = {
  alerts: [],
  toasts: [],
  opened: [],
  shared: [],
  copied: [],
  calendar: [],
};

const isSample = process.env.EXPO_PUBLIC_RELEASE !== 'true';
if (isSample) Object.assign(globalThis, { device });

export function record<Kind extends keyof DeviceRecord>(
  kind: Kind,
  what: DeviceRecord[Kind][number],
): void {
  if (isSample) (device[kind] as DeviceRecord[Kind][number][]).push(what);
}
