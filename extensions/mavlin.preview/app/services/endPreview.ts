import { isIos, type App } from '@mavlin/core';
import { purgeStore } from 'mavlin.persist';

/** The next app that is shown must not find what this one has saved. */
export async function endPreview(app: App): Promise<void> {
  await purgeStore();
  // There the host keeps the code running: only this tells the extensions to stop.
  if (isIos) (app as { componentWillUnmount?: () => void }).componentWillUnmount?.();
}
