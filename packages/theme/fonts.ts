import type { TextStyle } from 'react-native';

/**
 * The same family for every weight and style: app.json (on phones) and fonts.css (in the browser)
 * register all files of a font under one name.
 */
export const resolveFontFamily = (
  family: string | undefined,
  _weight?: TextStyle['fontWeight'],
  _style?: string,
): string | undefined => family;

export function resolveFontWeight(weight: TextStyle['fontWeight']): TextStyle['fontWeight'] {
  if (weight === 'bold') return '700';
  if (weight === 'normal') return '400';
  return weight;
}

export const resolveFontStyle = (style: TextStyle['fontStyle']): TextStyle['fontStyle'] => style;
