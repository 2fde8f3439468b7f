import { Decorators, type Screen } from '@mavlin/core';

type ScreenMap = Readonly<Record<string, Screen | undefined>>;

let screens: ScreenMap = {};

/** Wraps every screen of the app in every registered decorator, once. */
export function decorateScreens(all: ScreenMap): void {
  screens = Object.fromEntries(Object.entries(all).map(([name, screen]) => [name, screen && Decorators.decorate(screen as never)]));
}

export const getScreens = (): ScreenMap => screens;
