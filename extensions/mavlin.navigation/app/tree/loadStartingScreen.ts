import type { App } from '@mavlin/core';
import { loadScreen } from '@mavlin/ui';
import { getFirstShortcut, getHiddenShortcuts, setQueueTargetComplete } from 'mavlin.application';
import { ext } from '../ext';
import { findStartingChild } from '../layouts/startingChild';
import { firstScreenOf, getVisibleChildren } from './shortcutScreens';

/**
 * The splash screen stands until the screen with which the app opens has been loaded. One that
 * can't be says so itself.
 */
export async function loadStartingScreen(app: App): Promise<void> {
  const root = getFirstShortcut(app.getState());
  const child =
    root && findStartingChild(root, getVisibleChildren(root, getHiddenShortcuts(app.getState())));
  const name = child && firstScreenOf(child);
  await loadScreen(name ? app.getScreens()[name] : undefined).catch(() => {});
  app.getStore().dispatch(setQueueTargetComplete(ext()));
}
