import { Decorators, type Screen } from '@mavlin/core';

type ScreenMap = Readonly<Record<string, Screen | undefined>>;

let screens: ScreenMap = {};
let namesOf: ReadonlyMap<string, readonly string[]> = new Map();

/** "mavlin.news" of "mavlin.news.ArticlesScreen". */
const extensionOf = (name: string): string => name.split('.', 2).join('.');

/** Wraps every screen of the app in every registered decorator, once. */
export function decorateScreens(all: ScreenMap): void {
  screens = Object.fromEntries(Object.entries(all).map(([name, screen]) => [name, screen && Decorators.decorate(screen as never)]));
  const names = new Map<string, string[]>();
  for (const name of Object.keys(all)) names.set(extensionOf(name), [...names.get(extensionOf(name)) ?? [], name]);
  namesOf = names;
}

/** The names of all screens of the extension that has the given one. */
export const getNeighbours = (name: string): readonly string[] => namesOf.get(extensionOf(name)) ?? [];

export const getScreens = (): ScreenMap => screens;
