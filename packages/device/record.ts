import type { ShareContent, ToastContent } from './panels';

/** What the app had the device do, the oldest first. */
export interface DeviceRecord {
  alerts: { title: string; message: string }[];
  toasts: ToastContent[];
  opened: string[];
  shared: ShareContent[];
  copied: string[];
}

/** In sample builds the browser keeps it as `window.device`, to be read by walks through the app. */
export function record<Kind extends keyof DeviceRecord>(_kind: Kind, _what: DeviceRecord[Kind][number]): void {}
