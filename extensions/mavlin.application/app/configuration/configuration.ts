import type { Resource, ResourceDocument } from '@mavlin/vorsa-io';
import { themeResources as themes } from 'mavlin.brisane-theme';
import { fonts, platformInstallation } from './buildRecords';
import { extensions } from './extensions';
import { referTo } from './shortcutKinds';
import { root, shortcuts } from './shortcuts';

/**
 * The built-in configuration document: what the app is made of, how it is set up and how one moves
 * through it.
 */
export const configuration: ResourceDocument & {
  readonly data: Resource;
  readonly included: readonly Resource[];
} = {
  data: {
    type: 'mavlin.core.configuration',
    id: '680977d8b3e191fbfd5a5962',
    relationships: {
      navigation: { data: [referTo(root.resource)] },
      extensions: { data: extensions.map(referTo) },
      themes: { data: themes.map(referTo) },
      activeTheme: { data: null },
      defaultTheme: { data: themes[0] ? referTo(themes[0]) : null },
    },
  },
  included: [...extensions, ...shortcuts, ...themes, ...fonts, platformInstallation],
};
