import { leaving } from './leaving';

export function onLeave(listener: () => unknown): void {
  leaving.add(listener);
  globalThis.addEventListener?.('pagehide', listener);
}
