import { useEffect, useState, type ReactElement } from 'react';
import type { ScreenComponent, ScreenProps } from '@mavlin/core';
import { startNewRelease } from '@mavlin/device';
import { View } from './containers';
import { Spinner } from './Spinner';

type Screens = Readonly<Record<string, ScreenComponent>>;

/** Refuses a list that leaves out one of the screens. */
type Complete<S, Name> = [Exclude<keyof S, Name>] extends [never]
  ? unknown
  : { missing: Exclude<keyof S, Name> };

const waiting = new Set<() => Promise<unknown>>();
const loaders = new WeakMap<ScreenComponent, () => Promise<void>>();

/**
 * Screens whose code is loaded when one of them is opened, or in a quiet moment before:
 * `lazyScreens(() => import('./screens'), ['ListScreen', 'DetailsScreen'])`. Without a network they
 * fail as any screen does, and "TRY AGAIN" loads them anew.
 */
export function lazyScreens<S extends Screens, const Name extends keyof S & string>(
  load: () => Promise<{ screens: S }>,
  names: readonly Name[] & Complete<S, Name>,
) {
  let screens: S | undefined;
  let loading: Promise<void> | undefined;

  const get = (): Promise<void> =>
    (loading ??= load()
      .then((loaded) => {
        screens = loaded.screens;
        waiting.delete(get);
      })
      .catch((error: unknown) => {
        loading = undefined;
        throw error;
      }));

  waiting.add(get);

  const lazy = (name: Name): ScreenComponent => {
    function LazyScreen(props: ScreenProps): ReactElement {
      const [isLoaded, setLoaded] = useState(!!screens);
      const [failure, setFailure] = useState<{ error: unknown }>();

      // Asks for what was missing when it was rendered, also when that has come in the meantime.
      useEffect(() => {
        if (!isLoaded) {
          get().then(
            () => {
              setLoaded(true);
            },
            async (error: unknown) => {
              await startNewRelease(error);
              setFailure({ error });
            },
          );
        }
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

    loaders.set(LazyScreen, get);

    return LazyScreen;
  };

  return Object.fromEntries(names.map((name) => [name, lazy(name)])) as Readonly<
    Record<Name, ScreenComponent>
  >;
}

/** Has that loaded with the screens, in a quiet moment. */
export const loadWithScreens = (load: () => Promise<unknown>): void => {
  waiting.add(load);
};

/** Loads what a screen still lacks, so that it is rendered at once. */
export const loadScreen = async (screen: ScreenComponent | undefined): Promise<void> => {
  if (screen) await loaders.get(screen)?.();
};

/**
 * Loads all screens and lazy parts that nobody has opened yet, one after the other with a pause
 * before each.
 */
export async function loadLazyScreens(
  pause = (): Promise<void> => Promise.resolve(),
): Promise<void> {
  for (const load of waiting) {
    await pause();
    // Whoever opens one of them is told, and can try again.
    await load().catch(() => {});
  }
}
