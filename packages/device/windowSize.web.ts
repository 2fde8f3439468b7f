import type { Size } from './types';

// A window larger than a phone shows the app in a frame of this size; index.html draws it.
const LARGEST: Size = { width: 430, height: 932 };

/** The room that the app has, read once: sizes of styles are worked out from it. */
export const windowSize: Readonly<Size> = {
  width: Math.min(globalThis.innerWidth ?? LARGEST.width, LARGEST.width),
  height: Math.min(globalThis.innerHeight ?? LARGEST.height, LARGEST.height),
};
