import { changeColorAlpha, defineRules, resolveVariable, type Style } from '@mavlin/theme';
import { gutters } from '../theme/gutters';
import { textStyle } from '../theme/texts';

const TOUCH = 44;

export function listRules(): Style {
  const small = resolveVariable('smallGutter');
  const medium = resolveVariable('mediumGutter');
  const text = resolveVariable<string>('text.color');
  const bright = resolveVariable<string>('imageOverlayTextColor');
  const paper = resolveVariable('paperColor');
  const line = resolveVariable('lineColor');
  const accent = resolveVariable('featuredColor');
  const chip = {
    justifyContent: 'center',
    minHeight: TOUCH,
    paddingHorizontal: medium,
    borderRadius: TOUCH / 2,
    borderWidth: 1,
  };
  const dot = { width: 8, height: 8, borderRadius: 4 };

  return defineRules({
    'mavlin.ui.ListView': {
      // The rows of a grid have a gap only above them.
      gridContent: { paddingBottom: small },
      loadMoreSpinner: { paddingVertical: medium },
      refreshControl: { color: accent },
      empty: {
        alignItems: 'center',
        gap: small,
        paddingHorizontal: resolveVariable('largeGutter'),
        paddingVertical: resolveVariable('extraLargeGutter'),
        title: { ...textStyle('subtitle'), textAlign: 'center' },
        message: {
          ...textStyle('text'),
          textAlign: 'center',
          color: resolveVariable('caption.color'),
        },
      },
    },
    'mavlin.ui.GridRow': {
      cell: { flex: 1 },
      flexDirection: 'row',
      gap: small,
      paddingHorizontal: small,
      paddingTop: small,
      '.no-padding': { paddingHorizontal: 0, paddingTop: 0 },
      ...gutters('padding'),
    },
    'mavlin.ui.PageIndicators': {
      indicatorContainer: {
        flexDirection: 'row',
        justifyContent: 'center',
        gap: small,
        padding: small,
        'mavlin.ui.View': {
          ...dot,
          backgroundColor: changeColorAlpha(text, 0.2),
          '.selected': { backgroundColor: text },
        },
      },
      '.overlay-bottom': {
        indicatorContainer: {
          position: 'absolute',
          left: 0,
          right: 0,
          bottom: small,
          'mavlin.ui.View': {
            backgroundColor: changeColorAlpha(bright, 0.5),
            '.selected': { backgroundColor: bright },
          },
        },
      },
    },
    'mavlin.ui.DropDownMenu': {
      flexDirection: 'row',
      alignItems: 'center',
      gap: small,
      minHeight: TOUCH,
      paddingHorizontal: medium,
      selectedOption: { ...textStyle('subtitle'), flexShrink: 1 },
      icon: { color: text, fontSize: 20 },
      // A bar across the whole width, above a list.
      '.horizontal': {
        justifyContent: 'space-between',
        backgroundColor: paper,
        borderBottomWidth: 1,
        borderBottomColor: line,
      },
      '.navBar': {
        maxWidth: 160,
        selectedOption: { color: resolveVariable('navBarIconsColor') },
        icon: { color: resolveVariable('navBarIconsColor') },
      },
    },
    'mavlin.ui.CategoryPicker': {
      flexGrow: 0,
      flexShrink: 0,
      backgroundColor: paper,
      content: { gap: small, paddingHorizontal: medium, paddingVertical: small },
      category: { ...chip, borderColor: line, text: textStyle('text') },
      selectedCategory: {
        ...chip,
        borderColor: resolveVariable('buttonBorderColor'),
        backgroundColor: resolveVariable('buttonBackgroundColor'),
        text: { ...textStyle('text'), color: resolveVariable('buttonText.color') },
      },
    },
  });
}
