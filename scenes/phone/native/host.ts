import type { HostWithLayout } from '../layout/layout';

/** Set by `phone.ts` before the native side runs. */
export const host = (globalThis as unknown as { host: HostWithLayout }).host;
export const { device } = host;
export const isAndroid = device.platform === 'android';

/**
 * A release loads nothing over plain HTTP. In development the code itself comes from such a server.
 */
export const isRefused = (url: string): boolean =>
  url.startsWith('http:') && !host.source.startsWith('http:');

/** Logs an error that nothing catches, which fails the walk. */
export function guard(work: () => void): void {
  try {
    work();
  } catch (error) {
    host.log('error', `Uncaught: ${(error as Error | undefined)?.stack ?? String(error)}`);
  }
}

/** Calls back asynchronously, as the native side does. Returns a function that cancels it. */
export const soon = (work: () => void, milliseconds = 0): (() => void) =>
  host.later(() => {
    guard(work);
  }, milliseconds);
