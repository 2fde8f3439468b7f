/** A tap that comes again within this time is the same tap. */
const WINDOW = 400;

let last: { target: string; time: number } | undefined;

/** Drops a navigation to where the last one went a moment ago: a double tap opens one screen. */
export function withDebounce<T>(target: string, perform: () => T): T | null {
  const time = performance.now();
  const isSameTap = last?.target === target && time - last.time <= WINDOW;
  if (isSameTap) return null;

  last = { target, time };
  return perform();
}
