import { useEffect, useState, type ReactElement } from 'react';
import type { ScreenComponent, ScreenProps } from '@mavlin/core';
import { startNewRelease } from '@mavlin/device';
import { View } from './containers';
import { Spinner } from './Spinner';

type Screens = Readonly<Record<string, ScreenComponent>>;

/** Makes a list of names that leaves out one of the screens a compile error. */
type Complete<S, Name> = [Exclude<keyof S, Name>] extends [never]
  ? unknown
  : { missing: Exclude<keyof S, Name> };

/** What `loadLazyScreens` still has to load. */
const pending = new Set<() => Promise<unknown>>();
const loaders = new WeakMap<ScreenComponent, () => Promise<void>>();

/**
 * Screens whose code is loaded when one of them is opened, or earlier while the app is idle:
 * `lazyScreens(() => import('./screens'), ['ListScreen', 'DetailsScreen'])`. If that fails, the
 * screen throws, and the button "TRY AGAIN" of the navigation's error boundary loads it again.
 */
export function lazyScreens<S extends Screens, const Name extends keyof S & string>(
  load: () => Promise<{ screens: S }>,
  names: readonly Name[] & Complete<S, Name>,
) {
  let screens: S | undefined;
  let loading: Promise<void> | undefined;

  const loadOnce = (): Promise<void> =>
    (loading ??= load()
      .then((loaded) => {
        screens = loaded.screens;
        pending.delete(loadOnce);
      })
      .catch((error: unknown) => {
        loading = undefined;
        throw error;
      }));

  pending.add(loadOnce);

  const createLazyScreen = (name: Name): ScreenComponent => {
    function LazyScreen(props: ScreenProps): ReactElement {
      const [isLoaded, setLoaded] = useState(!!screens);
      const [failure, setFailure] = useState<{ error: unknown }>();

      // Runs even if another screen has loaded the code since the first render: `setLoaded` then
      // renders the screen.
      useEffect(() => {
        if (isLoaded) return;

        loadOnce().then(
          () => {
            setLoaded(true);
          },
          async (error: unknown) => {
            await startNewRelease(error);
            setFailure({ error });
          },
        );
      }, [isLoaded]);

      if (failure) throw failure.error;
      const Loaded: ScreenComponent | undefined = screens?.[name];

      return Loaded ? (
        <Loaded {...props} />
      ) : (
        <View styleName="flexible horizontal h-center v-center paper">
          <Spinner />
        </View>
      );
    }

    loaders.set(LazyScreen, loadOnce);

    return LazyScreen;
  };

  return Object.fromEntries(names.map((name) => [name, createLazyScreen(name)])) as Readonly<
    Record<Name, ScreenComponent>
  >;
}

/** Has `loadLazyScreens` call this function, too. */
export const loadWithScreens = (load: () => Promise<unknown>): void => {
  pending.add(load);
};

/** Loads the code of a lazy screen in advance, so that it is rendered at once when it is opened. */
export const loadScreen = async (screen: ScreenComponent | undefined): Promise<void> => {
  if (screen) await loaders.get(screen)?.();
};

/**
 * Loads the code of all lazy screens and parts that hasn't been loaded yet, one after the other.
 * `pause` is awaited before each.
 */
export async function loadLazyScreens(
  pause = (): Promise<void> => Promise.resolve(),
): Promise<void> {
  for (const load of pending) {
    await pause();
    // A failure shows when the screen is opened, and can be retried there.
    await load().catch(() => {});
  }
}
