import type { Size } from './types';

// A window larger than a phone shows the app in a frame of this size; index.html draws it.
const MAX_SIZE: Size = { width: 430, height: 932 };

const read = (): Size => ({
  width: Math.min(globalThis.innerWidth ?? MAX_SIZE.width, MAX_SIZE.width),
  height: Math.min(globalThis.innerHeight ?? MAX_SIZE.height, MAX_SIZE.height),
});

const current = read();

/** The size of the app in the window. Styles are calculated from it. */
export const windowSize: Readonly<Size> = current;

/** Calls `listener` when the width changes, also by zooming. Returns a function that stops it. */
export function onWindowSize(listener: () => void): () => void {
  let width = innerWidth;

  const onResize = () => {
    // A keyboard changes only the height. The layout must not jump when it opens.
    if (innerWidth === width) return;
    width = innerWidth;
    Object.assign(current, read());
    listener();
  };

  addEventListener('resize', onResize);

  return () => {
    removeEventListener('resize', onResize);
  };
}
