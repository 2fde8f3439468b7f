import { Platform } from 'react-native';

const isBold = (weight: string | undefined): boolean => weight === 'bold' || Number(weight) >= 600;

/** On Android each weight and style of a family is a font of its own. */
export function resolveFontFamily(family: string | undefined, weight?: string, style?: string): string | undefined {
  if (!family || Platform.OS !== 'android') return family;
  const name = `${isBold(weight) ? 'Bold' : ''}${style === 'italic' ? 'Italic' : ''}` || 'Regular';
  return family.replace(/-(Regular|Bold|Italic|BoldItalic)$/, `-${name}`);
}

/** Nothing on Android, where the family says it. */
export function resolveFontWeight(weight: string | undefined): string | undefined {
  if (Platform.OS === 'android') return undefined;
  return weight === 'bold' ? '700' : weight === 'normal' ? '400' : weight;
}

export const resolveFontStyle = (style: string | undefined): string | undefined => (Platform.OS === 'android' ? undefined : style);
