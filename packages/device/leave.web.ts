export function onLeave(listener: () => void): void {
  globalThis.addEventListener?.('pagehide', listener);
}
