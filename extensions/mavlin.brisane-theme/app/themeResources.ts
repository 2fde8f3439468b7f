import { makeVariables } from '@mavlin/ui';
import type { Resource } from '@mavlin/vorsa-io';
import { ext } from './ext';
import { packagedIcons } from './packagedIcons';
import { palettes, type ThemeName } from './palettes';

const TITLES: Readonly<Record<ThemeName, string>> = {
  Brisane: 'Sand',
  BrisaneBleu: 'Sea',
  BrisaneNoir: 'Night',
  BrisaneRose: 'Rose',
};

/** The four themes as resources for the configuration. */
export const themeResources: readonly Resource[] = (Object.keys(palettes) as ThemeName[]).map(
  (name) => ({
    type: 'mavlin.core.themes',
    id: ext(name),
    attributes: {
      canonicalName: ext(name),
      name,
      title: TITLES[name],
      // No base URL, since the icons are part of the app's package.
      icons: '',
      iconsIncluded: Object.keys(packagedIcons),
      settings: { variables: makeVariables(palettes[name]) },
    },
  }),
);
