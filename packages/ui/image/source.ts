import {
  Image,
  type ColorValue,
  type ImageResizeMode,
  type ImageSourcePropType,
  type ImageURISource,
} from 'react-native';
import { resolveVariable } from '@mavlin/theme';

/** A URL, or a picture that is part of the app's package. */
export type PictureSource = ImageSourcePropType | { uri?: string | null } | null;

export interface PictureProps {
  source?: PictureSource;
  /** What the picture shows, for screen readers. Without it the picture counts as decoration. */
  alt?: string;
  resizeMode?: ImageResizeMode;
  tintColor?: ColorValue;
  /** Called with the picture's own size when it has been loaded. */
  onSize?: (size: { width: number; height: number }) => void;
  onError?: () => void;
}

/** Pictures that have been loaded before: they don't fade in again. */
export const loadedUris = new Set<string>();

/**
 * The opacity of a loaded picture. In a dark theme photos are slightly transparent, so that they
 * don't dazzle at night. Tinted icons already have a colour of the theme.
 */
export const fullOpacity = (tintColor?: ColorValue): number =>
  tintColor ? 1 : (resolveVariable<number>('pictureOpacity') ?? 1);

const firstSource = (source: PictureSource | undefined) =>
  Array.isArray(source)
    ? (source[0] as ImageURISource | undefined)
    : (source as ImageURISource | number | null | undefined);

export function getImageUri(source: PictureSource | undefined): string {
  const image = firstSource(source);
  return typeof image === 'number' ? `packaged:${image}` : (image?.uri ?? '');
}

/** The size of a picture from the app's package, which it has unless a style gives another one. */
export function packagedSize(
  source: PictureSource | undefined,
): { width: number; height: number } | null {
  const image = firstSource(source);
  const { width, height } =
    (typeof image === 'number' ? Image.resolveAssetSource(image) : image) ?? {};
  return width && height ? { width, height } : null;
}
