import type { Host } from '../host';

/** Stands there before anything of the native side runs. */
export const host = (globalThis as unknown as { host: Host }).host;
export const { device } = host;
export const isAndroid = device.platform === 'android';

/** An error that nobody catches ends no phone here, but fails the walk. */
export function guard(work: () => void): void {
  try {
    work();
  } catch (error) {
    host.say('error', `Uncaught: ${(error as Error | undefined)?.stack ?? String(error)}`);
  }
}

/** Calls back as the native side does: not before the caller has gone on. */
export const soon = (work: () => void, milliseconds = 0): (() => void) =>
  host.later(() => {
    guard(work);
  }, milliseconds);
