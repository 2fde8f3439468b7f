import { lazy, type ComponentType } from 'react';
import { startNewRelease } from '@mavlin/device';
import { loadWithScreens } from './lazyScreens';

const PAUSE_MS = 2000;

/**
 * A part of the app whose code comes when it is first rendered, or in a quiet moment before:
 * `lazyPart(async () => (await import('./AudioBanner')).AudioBanner)`. Nobody can ask for it again,
 * so without a network it keeps trying, and the rest of the app goes on.
 */
export function lazyPart<P extends object>(load: () => Promise<ComponentType<P>>) {
  // A sound that lies on the device also plays without a network, and has to be stopped by its bar.
  loadWithScreens(load);

  return lazy(async () => {
    for (;;) {
      try {
        return { default: await load() };
      } catch (error) {
        console.warn('A part of the app could not be loaded yet.', error);
        // Only a new page can have it, and she has chosen to stay on this one.
        if (await startNewRelease(error)) return new Promise<never>(() => {});

        await new Promise((resolve) => {
          setTimeout(resolve, PAUSE_MS);
        });
      }
    }
  });
}
