import type { ScreenComponent } from '@mavlin/core';
import type { Shortcut } from 'mavlin.application';
import { NoContent } from '../screens/NoContent';
import { getRouteId, type RouteParams } from '../moving/types';
import { getNeighbours, getScreen } from './screenMap';

let declared = 0;

/** Names one declaration of a route; all its instances share it. */
export const createScreenId = (name: string): string => `${name}${++declared}`;

export interface ShortcutRoute {
  readonly name: string;
  readonly component: ScreenComponent;
  readonly getId: typeof getRouteId;
  readonly initialParams: RouteParams;
}

/** The first screen that the configuration chose for the shortcut. */
export const firstScreenOf = (shortcut: Shortcut): string | undefined =>
  shortcut.screens[0]?.canonicalName;

// What a screen remembers lies under its id, so a stack that is opened again must find the same
// ids.
const declaredRoutes = new WeakMap<Shortcut, readonly ShortcutRoute[]>();

/**
 * All screens that can be opened within a shortcut: those of its extension, and those that the
 * configuration chose.
 */
export function declareRoutes(shortcut: Shortcut): readonly ShortcutRoute[] {
  const routes = declaredRoutes.get(shortcut) ?? listRoutes(shortcut);
  declaredRoutes.set(shortcut, routes);
  return routes;
}

function listRoutes(shortcut: Shortcut): readonly ShortcutRoute[] {
  const first = firstScreenOf(shortcut);
  const names = new Set([
    ...getNeighbours(shortcut.canonicalName),
    ...shortcut.screens.map(({ canonicalName }) => canonicalName),
  ]);

  return Array.from(names, (name) => {
    const screen = getScreen(name);
    if (!screen) {
      console.warn(`Shortcut "${shortcut.title}" (${shortcut.id}): the app has no screen ${name}.`);
    }

    const screenSettings =
      shortcut.screens.find(({ canonicalName }) => canonicalName === name)?.settings ?? {};
    const isFirstScreen = name === first;

    return {
      name,
      component: screen ?? NoContent,
      getId: getRouteId,
      initialParams: {
        screenSettings,
        isFirstScreen,
        screenId: createScreenId(name),
        ...(isFirstScreen && { shortcut }),
      },
    };
  });
}

/** The children that the user may open. */
export const getVisibleChildren = (
  shortcut: Shortcut,
  hidden: readonly string[],
): readonly Shortcut[] =>
  shortcut.children.filter(
    ({ id, screens, action }) => (screens.length > 0 || !!action) && !hidden.includes(id),
  );

/** A folder whose children lie side by side, each under its own tab at the top. */
export const isTopTabs = ({ screens: [first] }: Shortcut): boolean =>
  first?.canonicalName === 'mavlin.sub-navigation.TabList' &&
  first.canonicalType === 'mavlin.sub-navigation.IconGrid';
