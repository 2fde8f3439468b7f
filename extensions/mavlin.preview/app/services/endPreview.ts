import { isIos, type App } from '@mavlin/core';
import { purgeStore } from 'mavlin.persist';

/** Deletes the saved state, so that the next previewed app doesn't restore it. */
export async function endPreview(app: App): Promise<void> {
  await purgeStore();
  // On iOS the host app doesn't unmount this app, so the extensions would keep running.
  if (isIos) (app as { componentWillUnmount?: () => void }).componentWillUnmount?.();
}
