import type { ConfigurationDocument } from 'mavlin.application';
import { themeResources as themes } from 'mavlin.brisane-theme';
import { fonts, platformInstallation } from './buildRecords';
import { describeExtension } from './extensions';
import { referTo } from './shortcutKinds';
import { root, shortcuts } from './shortcuts';

/** The configuration of an app that is made of these extensions. */
export function createConfiguration(extensionIds: readonly string[]): ConfigurationDocument {
  const extensions = extensionIds.map(describeExtension);

  return {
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
}
