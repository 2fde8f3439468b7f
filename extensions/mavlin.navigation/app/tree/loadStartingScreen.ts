import type { App } from '@mavlin/core';
import { loadScreen } from '@mavlin/ui';
import { getFirstShortcut, getHiddenShortcuts, setQueueTargetComplete } from 'mavlin.application';
import { ext } from '../ext';
import { findStartingChild } from '../layouts/startingChild';
import { firstScreenOf, getVisibleChildren } from './shortcutScreens';

/**
 * Loads the code of the app's first screen while the splash screen is shown. If that fails, the
 * screen reports it when it is rendered.
 */
export async function loadStartingScreen(app: App): Promise<void> {
  const root = getFirstShortcut(app.getState());
  const child =
    root && findStartingChild(root, getVisibleChildren(root, getHiddenShortcuts(app.getState())));
  const name = child && firstScreenOf(child);
  await loadScreen(name ? app.getScreens()[name] : undefined).catch(() => {});
  app.getStore().dispatch(setQueueTargetComplete(ext()));
}
