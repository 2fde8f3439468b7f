export function onLeave(listener: () => unknown): void {
  globalThis.addEventListener?.('pagehide', listener);
}
