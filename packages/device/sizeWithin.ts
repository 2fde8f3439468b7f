import type { ImageCompression, Size } from './types';

/** As large as a picture may be: it keeps its form, and never grows. */
export function sizeWithin(
  { width, height }: Size,
  { maxWidth = Infinity, maxHeight = Infinity }: ImageCompression,
): Size {
  const scale = Math.min(1, maxWidth / width, maxHeight / height);
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}
