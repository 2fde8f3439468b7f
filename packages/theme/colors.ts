import normalizeColor from '@react-native/normalize-colors';

interface Rgba {
  r: number;
  g: number;
  b: number;
  a: number;
}

function parse(color: string | undefined): Rgba | undefined {
  const value = color ? normalizeColor(color) : null;
  if (value === null) return undefined;

  return {
    r: value >>> 24,
    g: (value >>> 16) & 255,
    b: (value >>> 8) & 255,
    a: (value & 255) / 255,
  };
}

const format = ({ r, g, b, a }: Rgba): string =>
  `rgba(${Math.round(r)}, ${Math.round(g)}, ${Math.round(b)}, ${Math.round(a * 1000) / 1000})`;

/**
 * The colour with that opacity, from 0 to 1. Anything that isn't a colour is returned unchanged,
 * since a theme may leave one out.
 */
export function changeColorAlpha<T extends string | undefined>(color: T, alpha: number): T {
  const parsed = parse(color);
  return parsed ? (format({ ...parsed, a: alpha }) as T) : color;
}

/** A colour between two, `amount` (0 to 1) of the way to the second. */
export function mixColors(from: string, to: string, amount: number): string {
  const a = parse(from);
  const b = parse(to);
  if (!a || !b) return from;
  const between = (key: keyof Rgba) => a[key] + (b[key] - a[key]) * amount;
  return format({ r: between('r'), g: between('g'), b: between('b'), a: between('a') });
}

/** The relative luminance of a colour as WCAG defines it, from 0 to 1. */
export function luminance(color: string): number {
  const { r, g, b } = parse(color) ?? { r: 0, g: 0, b: 0 };
  const linear = (value: number) =>
    value <= 10 ? value / 255 / 12.92 : ((value / 255 + 0.055) / 1.055) ** 2.4;
  return 0.2126 * linear(r) + 0.7152 * linear(g) + 0.0722 * linear(b);
}

/** The contrast ratio of two colours as WCAG defines it, from 1 to 21. */
export function contrast(one: string, other: string): number {
  const [dark, light] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (light! + 0.05) / (dark! + 0.05);
}

/** The first of the text colours that can be read on the background, else white or black. */
export const readableOn = (background: string, ...colors: readonly string[]): string =>
  [...colors, '#ffffff'].find((color) => contrast(color, background) >= 4.5) ?? '#000000';

/** Darkens a light colour and lightens a dark one, by `amount` per cent. */
export const inverseColorBrightnessForAmount = <T extends string | undefined>(
  color: T,
  amount: number,
): T =>
  color
    ? (mixColors(color, luminance(color) > 0.5 ? '#000000' : '#ffffff', amount / 100) as T)
    : color;
