import { Decorators, type Screen } from '@mavlin/core';

type ScreenMap = Readonly<Record<string, Screen | undefined>>;

let screens: ScreenMap = {};
let namesOf: ReadonlyMap<string, readonly string[]> = new Map();
const decorated = new Map<string, Screen>();

/** "mavlin.news" of "mavlin.news.ArticlesScreen". */
const extensionOf = (name: string): string => name.split('.', 2).join('.');

/** All screens of the app, which the navigation draws from now on. */
export function setScreens(all: ScreenMap): void {
  const names = new Map<string, string[]>();
  for (const name of Object.keys(all)) names.set(extensionOf(name), [...names.get(extensionOf(name)) ?? [], name]);
  screens = all;
  namesOf = names;
  decorated.clear();
}

/** The screen of that name, wrapped in every registered decorator: once, since two wrapped ones would be two components. */
export function getScreen(name: string): Screen | undefined {
  const screen = screens[name];
  if (screen && !decorated.has(name)) decorated.set(name, Decorators.decorate(screen as never));
  return decorated.get(name);
}

/** The names of all screens of the extension that has the given one. */
export const getNeighbours = (name: string): readonly string[] => namesOf.get(extensionOf(name)) ?? [];
