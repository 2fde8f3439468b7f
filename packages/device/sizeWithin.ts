import type { ImageCompression, Size } from './types';

/** The size of a picture that fits the limits. It keeps its aspect ratio, and is never enlarged. */
export function sizeWithin(
  { width, height }: Size,
  { maxWidth = Infinity, maxHeight = Infinity }: ImageCompression,
): Size {
  const scale = Math.min(1, maxWidth / width, maxHeight / height);
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}
