import { makeVariables } from '@mavlin/ui';
import type { Resource } from '@mavlin/vorsa-io';
import { ext } from './ext';
import { iconNames } from './iconNames';
import { palettes, type ThemeName } from './palettes';

const TITLES: Readonly<Record<ThemeName, string>> = { Brisane: 'Sand', BrisaneBleu: 'Sea', BrisaneNoir: 'Night', BrisaneRose: 'Rose' };

// The pictures lie with the app. A phone fetches them, so its builds name the address at which they are offered.
const ICONS = process.env.EXPO_PUBLIC_ICONS_ADDRESS ?? '/icons/';

/** The four themes as the configuration names them. */
export const themeResources: readonly Resource[] = (Object.keys(palettes) as ThemeName[]).map((name) => ({
  type: 'mavlin.core.themes',
  id: ext(name),
  attributes: {
    canonicalName: ext(name),
    name,
    title: TITLES[name],
    icons: ICONS,
    iconsIncluded: iconNames,
    settings: { variables: makeVariables(palettes[name]) },
  },
}));
