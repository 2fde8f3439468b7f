import { StyleSheet } from 'react-native';
import {
  createScopedResolver,
  defineRules,
  luminance,
  safeAreaInsets,
  type Style,
} from '@mavlin/theme';

const resolve = createScopedResolver('mavlin.web-view');

export const rules = (): Style =>
  defineRules({
    // In the colours of the header, since a light bar would dazzle in a dark theme.
    'mavlin.web-view.NavigationToolbar': {
      'mavlin.ui.View': {
        '.container': {
          flexDirection: 'row',
          justifyContent: 'space-between',
          alignItems: 'center',
          height: 56,
          backgroundColor: resolve('mavlin.navigation', 'navBarBackground'),
          borderTopWidth: StyleSheet.hairlineWidth,
          borderTopColor: resolve('mavlin.navigation', 'navBarBorderColor'),
        },
        '.navigation-buttons': {
          flexDirection: 'row',
          justifyContent: 'space-between',
          width: 140,
        },
      },
      'mavlin.ui.Button': {
        'mavlin.ui.Icon': {
          color: resolve('mavlin.navigation', 'navBarIconsColor'),
          '.disabled': { opacity: 0.4 },
        },
      },
    },
    'mavlin.web-view.WebViewScreen': {
      // The page begins below the status bar, with the header's buttons over it. It has the app's
      // colour scheme.
      safeAreaView: {
        flex: 1,
        paddingTop: safeAreaInsets.top,
        backgroundColor: luminance(resolve('paperColor') ?? '#ffffff') < 0.5 ? '#000' : '#FFF',
      },
      container: { flex: 1 },
      pdfStyle: { flex: 1, width: resolve('sizes.window.width') },
    },
  });
