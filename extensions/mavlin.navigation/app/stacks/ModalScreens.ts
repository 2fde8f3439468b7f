import type { ComponentType } from 'react';
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { RouteParams } from '../moving/types';

/** A screen that may lie over the whole app. */
export interface ModalScreenConfig {
  /** A screen name: `<extension id>.<screen name>`. */
  readonly name: string;
  /** Drawn in place of the screen of that name. */
  readonly component?: ComponentType<never>;
  readonly initialParams?: RouteParams;
  readonly options?: StackNavigationOptions;
}

const modalScreens = new Map<string, ModalScreenConfig>();
let awaited: (() => readonly ModalScreenConfig[])[] = [];

export const ModalScreens = {
  /** The first registration of a name counts. */
  registerModalScreens(list: readonly (string | ModalScreenConfig)[] = []): void {
    for (const entry of list) {
      const config = typeof entry === 'string' ? { name: entry } : entry;
      if (!config.name) throw new Error(`Attempted to register invalid modal screen with configuration: ${JSON.stringify(entry)}`);
      if (!modalScreens.has(config.name)) modalScreens.set(config.name, config);
    }
  },
  /** For many screens: they are worked out when somebody asks for modal screens, not while the app starts. */
  registerLater(makeList: () => readonly ModalScreenConfig[]): void {
    awaited.push(makeList);
  },
  getModalScreens(): readonly ModalScreenConfig[] {
    const lists = awaited;
    awaited = [];
    for (const makeList of lists) this.registerModalScreens(makeList());
    return [...modalScreens.values()];
  },
};
