import type { TextStyle } from 'react-native';

/**
 * A family holds all its weights and styles: so app.json registers the files on the phone, and
 * fonts.css in the browser.
 */
export const resolveFontFamily = (
  family: string | undefined,
  _weight?: TextStyle['fontWeight'],
  _style?: string,
): string | undefined => family;

export const resolveFontWeight = (weight: TextStyle['fontWeight']): TextStyle['fontWeight'] =>
  weight === 'bold' ? '700' : weight === 'normal' ? '400' : weight;

export const resolveFontStyle = (style: TextStyle['fontStyle']): TextStyle['fontStyle'] => style;
