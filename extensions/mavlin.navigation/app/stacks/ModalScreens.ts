import type { ComponentType } from 'react';
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { RouteParams } from '../moving/types';

/** A screen that can be opened over the whole app. */
export interface ModalScreenConfig {
  /** A screen name: `<extension id>.<screen name>`. */
  readonly name: string;
  /** Rendered in place of the screen of that name. */
  readonly component?: ComponentType<never>;
  readonly initialParams?: RouteParams;
  readonly options?: StackNavigationOptions;
}

const modalScreens = new Map<string, ModalScreenConfig>();
let listShortcutScreens = (): readonly ModalScreenConfig[] => [];

/**
 * Sets the function that lists the screens of the shortcuts, which may change with each start. It
 * is called only when modal screens are read, since the shortcuts have many screens.
 */
export function setShortcutScreens(list: typeof listShortcutScreens): void {
  listShortcutScreens = list;
}

export const ModalScreens = {
  /** A name that is already registered is skipped. */
  registerModalScreens(list: readonly (string | ModalScreenConfig)[] = []): void {
    for (const entry of list) {
      const config = typeof entry === 'string' ? { name: entry } : entry;
      if (!config.name) {
        throw new Error(
          `Attempted to register invalid modal screen with configuration: ${JSON.stringify(entry)}`,
        );
      }

      if (!modalScreens.has(config.name)) modalScreens.set(config.name, config);
    }
  },
  getModalScreens(): readonly ModalScreenConfig[] {
    const all = new Map(modalScreens);
    for (const config of listShortcutScreens()) {
      if (!all.has(config.name)) all.set(config.name, config);
    }

    return [...all.values()];
  },
};
