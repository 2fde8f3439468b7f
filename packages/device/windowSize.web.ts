import type { Size } from './types';

// A window larger than a phone shows the app in a frame of this size; index.html draws it.
const LARGEST: Size = { width: 430, height: 932 };

const read = (): Size => ({
  width: Math.min(globalThis.innerWidth ?? LARGEST.width, LARGEST.width),
  height: Math.min(globalThis.innerHeight ?? LARGEST.height, LARGEST.height),
});

const known = read();

/** The room that the app has: sizes of styles are worked out from it. */
export const windowSize: Readonly<Size> = known;

/** Tells that the window has another size, as it does when she zooms. */
export function onWindowSize(listener: () => void): () => void {
  let width = innerWidth;

  const follow = () => {
    // A keyboard changes the height alone, and nothing may jump when it comes.
    if (innerWidth === width) return;
    width = innerWidth;
    Object.assign(known, read());
    listener();
  };

  addEventListener('resize', follow);

  return () => {
    removeEventListener('resize', follow);
  };
}
