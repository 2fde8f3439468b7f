import { lazy, type ComponentType } from 'react';
import { startNewRelease } from '@mavlin/device';
import { loadWithScreens } from './lazyScreens';

const RETRY_MS = 2000;

/**
 * A component whose code is loaded when it is first rendered, or earlier while the app is idle:
 * `lazyPart(async () => (await import('./AudioBanner')).AudioBanner)`. Unlike a screen it has no
 * retry button, so it tries again by itself until the code has been loaded.
 */
export function lazyPart<P extends object>(load: () => Promise<ComponentType<P>>) {
  // Loaded in advance, since it may be needed offline: a saved sound plays without a network, and
  // only the player's bar can stop it.
  loadWithScreens(load);

  return lazy(async () => {
    for (;;) {
      try {
        return { default: await load() };
      } catch (error) {
        console.warn('A part of the app could not be loaded yet.', error);
        // The code is gone from the server, and the user has chosen not to reload the page.
        if (await startNewRelease(error)) return new Promise<never>(() => {});

        await new Promise((resolve) => {
          setTimeout(resolve, RETRY_MS);
        });
      }
    }
  });
}
