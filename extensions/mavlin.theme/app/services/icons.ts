import { extensionOf, extractNamedExports, type ExtensionTable } from '@mavlin/core';
import { ownValue } from '@mavlin/values';
import type { ThemeResource } from 'mavlin.application';

type IconTheme =
  Pick<ThemeResource, 'canonicalName' | 'icons' | 'iconsIncluded'> | null | undefined;

/** Marks the address of an icon that the active theme provides. */
export const customIconUrlRegex = /^theme:\/\//;

let iconsByExtension: Readonly<Record<string, Readonly<Record<string, string>>>> = {};

/** Takes over the icons that the extensions' themes bring along. */
export function takeIcons(extensions: ExtensionTable): void {
  iconsByExtension = extractNamedExports(extensions, 'icons');
}

function iconsOf(theme: IconTheme): Readonly<Record<string, string>> {
  if (!theme?.iconsIncluded) {
    throw new Error('There is no theme, or it lacks "iconsIncluded", the list of its icons.');
  }

  const packagedIcons = iconsByExtension[extensionOf(theme.canonicalName)];

  return Object.fromEntries(
    theme.iconsIncluded.map((name) => {
      const address = `${theme.icons ?? ''}${name}`;
      // A bare file name is that of an icon that comes with the theme.
      return [name, ownValue(packagedIcons, address) ?? address];
    }),
  );
}

let activeIcons: Readonly<Record<string, string>> = {};

export const appThemeAssets = {
  /** The default theme's icons, and over them those of the chosen one. */
  updateActiveIconsMap(defaultTheme: IconTheme, theme?: IconTheme): void {
    activeIcons = {
      ...iconsOf(defaultTheme),
      ...(theme && theme !== defaultTheme && iconsOf(theme)),
    };
  },
  getIconUrl: (name: string): string | undefined => ownValue(activeIcons, name),
};

/** The address to load for an icon. */
export const resolveIconUrl = (address: string | null | undefined): string | null | undefined =>
  address && customIconUrlRegex.test(address)
    ? appThemeAssets.getIconUrl(address.replace(customIconUrlRegex, ''))
    : address;

export function resolveIconSource(address: string | null | undefined): { uri: string } | undefined {
  const uri = resolveIconUrl(address);
  return uri ? { uri } : undefined;
}
