import { Image, type ColorValue, type ImageResizeMode } from 'react-native';

/** An address, or a picture that comes with the app. */
export type PictureSource = number | { uri?: string | null; width?: number; height?: number } | null | undefined;

export interface PictureProps {
  source: PictureSource;
  /** What the picture shows, for those who can't see it. Without it the picture counts as decoration. */
  alt?: string;
  resizeMode?: ImageResizeMode;
  tintColor?: ColorValue;
  /** Its own measures, once it is there. */
  onSize?: (size: { width: number; height: number }) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  onError?: () => void;
}

/** Pictures that were on the screen before don't fade in again. */
export const shown = new Set<string>();

export const addressOf = (source: PictureSource): string => (typeof source === 'number' ? `packaged:${source}` : (source?.uri ?? ''));

/** A picture that comes with the app has its own size where no style gives one. */
export function packagedSize(source: PictureSource): { width: number; height: number } | null {
  const { width, height } = (typeof source === 'number' ? Image.resolveAssetSource(source) : source) ?? {};
  return width && height ? { width, height } : null;
}
