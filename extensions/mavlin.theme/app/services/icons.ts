import { extensionOf, extractNamedExports, type ExtensionTable } from '@mavlin/core';
import { ownValue } from '@mavlin/values';
import type { ThemeResource } from 'mavlin.application';

type IconTheme =
  Pick<ThemeResource, 'canonicalName' | 'icons' | 'iconsIncluded'> | null | undefined;

/** Matches the URLs of icons that the active theme provides. */
export const customIconUrlRegex = /^theme:\/\//;

let iconsByExtension: Readonly<Record<string, Readonly<Record<string, string>>>> = {};

/** Registers the icons that extensions with a theme export. */
export function registerIcons(extensions: ExtensionTable): void {
  iconsByExtension = extractNamedExports(extensions, 'icons');
}

function iconsOf(theme: IconTheme): Readonly<Record<string, string>> {
  if (!theme?.iconsIncluded) {
    throw new Error('There is no theme, or it lacks "iconsIncluded", the list of its icons.');
  }

  const packagedIcons = iconsByExtension[extensionOf(theme.canonicalName)];

  return Object.fromEntries(
    theme.iconsIncluded.map((name) => {
      const url = `${theme.icons ?? ''}${name}`;
      // If `theme.icons` is empty, this is only a file name: that of an icon in the app's package.
      return [name, ownValue(packagedIcons, url) ?? url];
    }),
  );
}

let activeIcons: Readonly<Record<string, string>> = {};

export const appThemeAssets = {
  /** Activates the icons of the default theme, and those of the selected theme over them. */
  updateActiveIconsMap(defaultTheme: IconTheme, theme?: IconTheme): void {
    activeIcons = {
      ...iconsOf(defaultTheme),
      ...(theme && theme !== defaultTheme && iconsOf(theme)),
    };
  },
  getIconUrl: (name: string): string | undefined => ownValue(activeIcons, name),
};

/**
 * The URL from which an icon is loaded. A URL such as "theme://news.png" stands for that icon of the
 * active theme; any other is returned unchanged.
 */
export const resolveIconUrl = (url: string | null | undefined): string | null | undefined =>
  url && customIconUrlRegex.test(url)
    ? appThemeAssets.getIconUrl(url.replace(customIconUrlRegex, ''))
    : url;

/** The same as the `source` of an image. */
export function resolveIconSource(url: string | null | undefined): { uri: string } | undefined {
  const uri = resolveIconUrl(url);
  return uri ? { uri } : undefined;
}
