import type { ConfigurationDocument } from 'mavlin.application';
import { themeResources as themes } from 'mavlin.brisane-theme';
import { fonts, platformInstallation } from './buildRecords';
import { extensions } from './extensions';
import { referTo } from './shortcutKinds';
import { root, shortcuts } from './shortcuts';

/**
 * What makes this app: the extensions with their settings, the themes, and the shortcuts through
 * which one moves.
 */
export const configuration: ConfigurationDocument = {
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
