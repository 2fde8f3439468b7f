import { changeColorAlpha, resolveVariable, type Style } from '@mavlin/theme';
import { gutters } from '../theme/gutters';
import { textStyle } from '../theme/texts';

export function listRules(): Style {
  const small = resolveVariable('smallGutter'), medium = resolveVariable('mediumGutter');
  const text = resolveVariable<string>('text.color'), bright = resolveVariable<string>('imageOverlayTextColor');
  const dot = { width: 8, height: 8, borderRadius: 4 };

  return {
    'mavlin.ui.ListView': {
      loadMoreSpinner: { paddingVertical: medium },
      refreshControl: { color: resolveVariable('buttonBackgroundColor') },
      empty: {
        alignItems: 'center', gap: small, paddingHorizontal: resolveVariable('largeGutter'), paddingVertical: resolveVariable('extraLargeGutter'),
        title: { ...textStyle('subtitle'), textAlign: 'center' },
        message: { ...textStyle('text'), textAlign: 'center', color: resolveVariable('caption.color') },
      },
    },
    'mavlin.ui.GridRow': {
      cell: { flex: 1 },
      flexDirection: 'row', gap: small, paddingHorizontal: small, paddingVertical: 4,
      '.no-padding': { paddingHorizontal: 0, paddingVertical: 0 },
      ...gutters('padding'),
    },
    'mavlin.ui.PageIndicators': {
      indicatorContainer: {
        flexDirection: 'row', justifyContent: 'center', gap: small, padding: small,
        'mavlin.ui.View': { ...dot, backgroundColor: changeColorAlpha(text, 0.2), '.selected': { backgroundColor: text } },
      },
      '.overlay-bottom': {
        indicatorContainer: {
          position: 'absolute', left: 0, right: 0, bottom: small,
          'mavlin.ui.View': { backgroundColor: changeColorAlpha(bright, 0.5), '.selected': { backgroundColor: bright } },
        },
      },
    },
    'mavlin.ui.DropDownMenu': {},
    'mavlin.ui.CategoryPicker': {},
  };
}
