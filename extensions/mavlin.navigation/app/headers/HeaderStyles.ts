import type { HeaderOptions } from './types';

type HeaderSet = HeaderOptions | (() => HeaderOptions);

export interface HeaderStylesTable {
  default: HeaderOptions;
  clear: HeaderOptions;
  clearWithButtonsBackground: HeaderOptions;
  noBorder: HeaderOptions;
  featured: HeaderOptions;
  solidify: () => HeaderOptions;
  /** Like `solidify`, but earlier: for pages whose title soon scrolls under the header's buttons. */
  solidifySoon: () => HeaderOptions;
  boxing: () => HeaderOptions;
  fade: () => HeaderOptions;
  statusBarStyle: 'dark-content' | 'light-content';
  /** Options of the top tabs, from the theme. */
  topTabBar: object;
}

/** The styles of headers, by name. Empty until the app has a theme. */
export const HeaderStyles: Partial<HeaderStylesTable> = {};

/** Merges the header styles of these names. Later ones win. */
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
