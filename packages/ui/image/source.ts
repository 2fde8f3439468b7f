import {
  Image,
  type ColorValue,
  type ImageResizeMode,
  type ImageSourcePropType,
  type ImageURISource,
} from 'react-native';
import { resolveVariable } from '@mavlin/theme';

/** An address, or a picture that comes with the app. */
export type PictureSource = ImageSourcePropType | { uri?: string | null } | null;

export interface PictureProps {
  source?: PictureSource;
  /**
   * What the picture shows, for those who can't see it. Without it the picture counts as
   * decoration.
   */
  alt?: string;
  resizeMode?: ImageResizeMode;
  tintColor?: ColorValue;
  /** Its own measures, once it is there. */
  onSize?: (size: { width: number; height: number }) => void;
  onError?: () => void;
}

/** Pictures that were on the screen before don't fade in again. */
export const shown = new Set<string>();

/**
 * A dark theme lets its ground through, so that no picture dazzles at night. An icon keeps the
 * colour that the theme gives it.
 */
export const fullOpacity = (tintColor?: ColorValue): number =>
  tintColor ? 1 : (resolveVariable<number>('pictureOpacity') ?? 1);

const first = (source: PictureSource | undefined) =>
  Array.isArray(source)
    ? (source[0] as ImageURISource | undefined)
    : (source as ImageURISource | number | null | undefined);

export function getImageUri(source: PictureSource | undefined): string {
  const only = first(source);
  return typeof only === 'number' ? `packaged:${only}` : (only?.uri ?? '');
}

/** A picture that comes with the app has its own size where no style gives one. */
export function packagedSize(
  source: PictureSource | undefined,
): { width: number; height: number } | null {
  const only = first(source);
  const { width, height } =
    (typeof only === 'number' ? Image.resolveAssetSource(only) : only) ?? {};
  return width && height ? { width, height } : null;
}
