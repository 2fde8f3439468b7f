import { Decorators, extensionOf, type ScreenComponent } from '@mavlin/core';
import { loadScreen } from '@mavlin/ui';
import { ownValue } from '@mavlin/values';

type ScreenMap = Readonly<Record<string, ScreenComponent | undefined>>;

let screens: ScreenMap = {};
const decorated = new Map<string, ScreenComponent>();

/** All screens of the app, which the navigation renders from now on. */
export function setScreens(all: ScreenMap): void {
  screens = all;
  decorated.clear();
}

/**
 * The screen of that name, wrapped in every registered decorator: once, since two wrapped ones
 * would be two components.
 */
export function getScreen(name: string): ScreenComponent | undefined {
  const screen = ownValue(screens, name);
  if (screen && !decorated.has(name)) decorated.set(name, Decorators.decorate(screen as never));
  return decorated.get(name);
}

/** Loads what these screens still lack. One that can't be loaded says so when it is opened. */
export function loadScreens(names: readonly string[]): void {
  for (const name of names) void loadScreen(ownValue(screens, name)).catch(() => {});
}

/** The names of all screens of the extension that has the given one. */
export function getNeighbours(name: string): readonly string[] {
  const extension = extensionOf(name);
  return Object.keys(screens).filter((other) => extensionOf(other) === extension);
}
