import { StyleSheet } from 'react-native';
import { getColorScheme } from '@mavlin/device';
import { createScopedResolver, type Style } from '@mavlin/theme';

const resolve = createScopedResolver('mavlin.web-view');

export const rules = (): Style => ({
  'mavlin.web-view.NavigationToolbar': {
    'mavlin.ui.View': {
      '.container': {
        flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', height: 56,
        backgroundColor: '#eeeeee', borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: 'rgba(20, 20, 20, 0.2)',
      },
      '.navigation-buttons': { flexDirection: 'row', justifyContent: 'space-between', width: 140 },
    },
    'mavlin.ui.Button': { 'mavlin.ui.Icon': { color: '#5f5f5f', '.disabled': { color: '#a6a6a6' } } },
  },
  'mavlin.web-view.WebViewScreen': {
    safeAreaView: { flex: 1, backgroundColor: getColorScheme() === 'dark' ? '#000' : '#FFF' },
    container: { flex: 1 },
    pdfStyle: { flex: 1, width: resolve('sizes.window.width') },
  },
});
