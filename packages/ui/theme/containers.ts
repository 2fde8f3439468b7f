import {
  defineRules,
  mergeStyles,
  resolveVariable,
  safeAreaInsets,
  type Style,
} from '@mavlin/theme';
import { arrangement } from './arrangement';
import { gutters } from './gutters';
import { onlyBehindTexts } from './pictures';

// `maxWidth` keeps a text with a very long word from becoming wider than its tile.
const centred = { textAlign: 'center', maxWidth: '100%' };
const rounded = { borderRadius: 4, overflow: 'hidden' };
/** Dark enough for white text over any picture. */
const shade = { backgroundColor: 'rgba(0, 0, 0, 0.55)' };

export function containerRules(): Style {
  const paper = { backgroundColor: resolveVariable('paperColor') };
  const small = resolveVariable<number>('smallGutter') ?? 8;
  const medium = resolveVariable('mediumGutter');
  const bright = { color: resolveVariable('imageOverlayTextColor') };
  const overPictures = {
    'mavlin.ui.Icon': bright,
    'mavlin.ui.Text': bright,
    'mavlin.ui.Title': bright,
    'mavlin.ui.Subtitle': bright,
    'mavlin.ui.Caption': bright,
    'mavlin.ui.Spinner': bright,
  };

  return defineRules({
    'mavlin.ui.Screen': {
      flex: 1,
      backgroundColor: resolveVariable('backgroundColor'),
      '.paper': paper,
      '.full-screen': { INCLUDE: ['fillParent'] },
      '.with-home-indicator-padding': { paddingBottom: safeAreaInsets.bottom },
      ...gutters('padding'),
    },
    'mavlin.ui.View': {
      ...arrangement('column'),
      '.paper': paper,
      '.solid': paper,
      '.rounded-corners': rounded,
      '.content': { flexShrink: 1, padding: small },
      // Beside a picture in a card. Overlaps the picture, so that its rounded corners are seen.
      '.pull-left': {
        ...paper,
        flex: 1,
        marginLeft: -small,
        paddingHorizontal: medium,
        paddingVertical: 12,
      },
      '.actions': { position: 'absolute', top: 0, right: 0, zIndex: 1 },
      ...gutters('padding'),
    },
    'mavlin.ui.Row': {
      ...paper,
      ...arrangement('row'),
      alignItems: 'center',
      paddingHorizontal: medium,
      paddingVertical: 12,
      // The texts beside a picture fill the row, without gaps between them.
      'mavlin.ui.View': {
        '.vertical': {
          flexGrow: 1,
          flexShrink: 1,
          '.space-between': { justifyContent: 'center' },
        },
      },
      'mavlin.ui.Image': { marginRight: medium },
      'mavlin.ui.ImageBackground': { marginRight: medium },
      'mavlin.ui.Icon': {
        '.indicator': { marginRight: medium },
        '.disclosure': { marginLeft: medium, marginRight: 0 },
      },
      'mavlin.ui.Switch': { marginLeft: medium },
      '.small': { paddingVertical: small },
      ...gutters('padding'),
    },
    'mavlin.ui.Card': {
      ...paper,
      ...arrangement('column'),
      borderRadius: 6,
      borderWidth: 1,
      borderColor: resolveVariable('lineColor'),
      overflow: 'hidden',
      ...gutters('padding'),
    },
    'mavlin.ui.Tile': {
      ...paper,
      ...arrangement('column'),
      '.text-centric': {
        alignItems: 'center',
        padding: medium,
        'mavlin.ui.Title': centred,
        'mavlin.ui.Subtitle': centred,
        'mavlin.ui.Text': centred,
        'mavlin.ui.Caption': centred,
      },
      '.clear': { backgroundColor: 'transparent' },
      '.overlay': shade,
      // For a tile over a picture that isn't its parent.
      '.image-overlay': mergeStyles(overPictures, onlyBehindTexts),
      ...gutters('padding'),
    },
    'mavlin.ui.Overlay': {
      ...shade,
      alignItems: 'center',
      justifyContent: 'center',
      ...overPictures,
      '.rounded-small': { width: 48, height: 48, borderRadius: 24 },
      '.rounded-corners': rounded,
      '.fill-parent': { INCLUDE: ['fillParent'] },
      ...gutters('padding'),
    },
    'mavlin.ui.Divider': {
      height: resolveVariable('largeGutter'),
      '.line': { height: 1, backgroundColor: resolveVariable('lineColor') },
      '.center': { alignSelf: 'center', width: 56, marginVertical: small },
      '.section-header': {
        height: 'auto',
        minHeight: 40,
        justifyContent: 'flex-end',
        paddingHorizontal: medium,
        paddingTop: medium,
        paddingBottom: small,
        backgroundColor:
          resolveVariable('sectionHeaderBackgroundColor') ?? resolveVariable('backgroundColor'),
      },
    },
    'mavlin.ui.FormGroup': { gap: small, paddingVertical: small, ...gutters('padding') },
  });
}
