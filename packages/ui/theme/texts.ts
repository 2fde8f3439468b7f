import type { TextStyle } from 'react-native';
import {
  calculateLineHeight,
  defineRules,
  resolveFontFamily,
  resolveFontStyle,
  resolveFontWeight,
  resolveVariable,
  type Style,
} from '@mavlin/theme';
import { gutters } from './gutters';

interface TextVariable {
  color?: string;
  fontFamily?: string;
  fontSize?: number;
  fontWeight?: TextStyle['fontWeight'];
  fontStyle?: TextStyle['fontStyle'];
}

/** The text style in a theme variable, with a line height that fits its font size. */
export function textStyle(name: string): Style {
  const { fontFamily, fontWeight, fontStyle, fontSize, ...rest } =
    resolveVariable<TextVariable>(name) ?? {};
  return {
    ...rest,
    fontFamily: resolveFontFamily(fontFamily, fontWeight, fontStyle),
    fontWeight: resolveFontWeight(fontWeight),
    fontStyle: resolveFontStyle(fontStyle),
    ...(fontSize && { fontSize, lineHeight: calculateLineHeight(fontSize) }),
  };
}

const centered = { textAlign: 'center' };

const text = (name: string) => ({
  ...textStyle(name),
  '.h-left': { textAlign: 'left' },
  '.h-center': centered,
  '.center': centered,
  '.centered': centered,
  // `minWidth` is for the browser, where a long word would otherwise push its neighbours out.
  '.flexible': { flex: 1, minWidth: 0 },
  // Shrinks when the texts of a row don't fit side by side.
  '.collapsible': { flexShrink: 1 },
  '.regular': { fontWeight: resolveFontWeight('normal') },
  '.bold': { fontWeight: resolveFontWeight('bold') },
  '.bright': { color: resolveVariable('imageOverlayTextColor') },
  '.secondary': { color: resolveVariable('caption.color') },
  '.muted': { opacity: 0.7 },
  '.dimmed': { opacity: 0.7 },
  '.line-through': { textDecorationLine: 'line-through' },
  '.form-error': { color: resolveVariable('errorText.color') },
  '.oval-highlight': {
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: 100,
    paddingHorizontal: 12,
    paddingVertical: 4,
    color: resolveVariable('buttonText.color'),
    backgroundColor: resolveVariable('buttonBackgroundColor'),
  },
  ...gutters('margin'),
});

export const textRules = (): Style =>
  defineRules({
    'mavlin.ui.Text': text('text'),
    'mavlin.ui.Title': text('title'),
    'mavlin.ui.Heading': text('heading'),
    'mavlin.ui.Subtitle': text('subtitle'),
    'mavlin.ui.Caption': text('caption'),
    // Often used with another font size, for which this line height would be wrong.
    'mavlin.ui.ScrollingText': { ...textStyle('text'), lineHeight: undefined },
  });
