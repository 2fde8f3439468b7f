import type { CSSProperties } from 'react';
import type { View } from '../host';

/** Styles that a browser knows by the same name and value. */
const SHARED = [
  'borderRadius',
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
  'opacity',
  'zIndex',
];

const COLORS = [
  'backgroundColor',
  'borderColor',
  'borderTopColor',
  'borderRightColor',
  'borderBottomColor',
  'borderLeftColor',
];

/** React Native makes a number of each colour: alpha, red, green and blue, a byte each. */
export function toColor(value: unknown): string | undefined {
  if (typeof value !== 'number') return undefined;
  const [alpha, red, green, blue] = [24, 16, 8, 0].map((bits) => (value >>> bits) & 255);
  return `rgba(${red}, ${green}, ${blue}, ${alpha! / 255})`;
}

type Transform = readonly Readonly<Record<string, string | number>>[];

/** `[{ translateX: 5 }, { scale: 2 }]` as a browser writes it. */
const toTransform = (transform: Transform): string =>
  transform
    .flatMap((step) => Object.entries(step))
    .map(([name, value]) => {
      const isLength = typeof value === 'number' && name.startsWith('translate');
      return `${name}(${isLength ? `${value}px` : value})`;
    })
    .join(' ');

const clips = ({ name, props }: View): boolean =>
  props['overflow'] === 'hidden' || name.includes('ScrollView') || name.includes('TextInput');

/** All gradients in the app run downwards. */
function toGradient({ colors, locations }: View['props']): string {
  const places = locations as readonly number[] | null | undefined;
  const stops = (colors as readonly number[]).map((color, index) =>
    places ? `${toColor(color)} ${100 * places[index]!}%` : toColor(color),
  );

  return `linear-gradient(${stops.join()})`;
}

/** Whether a `zIndex` in the view has no effect outside of it. */
const isStackingContext = ({ name, props }: View): boolean =>
  name !== 'RCTView' ||
  props['collapsable'] === false ||
  props['accessible'] === true ||
  props['overflow'] === 'hidden' ||
  props['pointerEvents'] === 'none' ||
  props['pointerEvents'] === 'box-only';

/** The look of a view in a browser. Its place isn't among these styles. */
export function toStyles(view: View): CSSProperties {
  const { name, props } = view;

  return {
    ...Object.fromEntries(SHARED.map((style) => [style, props[style]])),
    ...Object.fromEntries(COLORS.map((style) => [style, toColor(props[style])])),
    overflow: clips(view) ? 'hidden' : undefined,
    transform: Array.isArray(props['transform']) ? toTransform(props['transform']) : undefined,
    backgroundImage: name.includes('LinearGradient') ? toGradient(props) : undefined,
    isolation: isStackingContext(view) ? 'isolate' : undefined,
  };
}
