import type { HeaderOptions } from './types';

type HeaderSet = HeaderOptions | (() => HeaderOptions);

export interface HeaderStylesTable {
  default: HeaderOptions;
  clear: HeaderOptions;
  clearWithButtonsBackground: HeaderOptions;
  noBorder: HeaderOptions;
  featured: HeaderOptions;
  solidify: () => HeaderOptions;
  /** For pages with a title so high up that it would slide under the buttons of a clear header. */
  solidifySoon: () => HeaderOptions;
  boxing: () => HeaderOptions;
  fade: () => HeaderOptions;
  statusBarStyle: 'dark-content' | 'light-content';
  /** Options of the top tabs, from the theme. */
  topTabBar: object;
}

/** How headers can look, by name. Empty until the app has a style. */
export const HeaderStyles: Partial<HeaderStylesTable> = {};

/**
 * The named sets in one, later names over earlier ones. A screen lays its own options over the
 * result.
 */
export function composeNavigationStyles(names: readonly string[] = []): HeaderOptions {
  if (!Array.isArray(names)) {
    console.warn('composeNavigationStyles expects to receive array of string stylenames');
    return {};
  }

  const sets = HeaderStyles as Readonly<Record<string, HeaderSet | undefined>>;

  return Object.assign(
    {},
    ...names.map((name: string) => {
      const set = sets[name];
      return typeof set === 'function' ? set() : set;
    }),
  ) as HeaderOptions;
}
