/** Two taps within this time count as one. */
const WINDOW_MS = 400;

let last: { target: string; time: number } | undefined;

/** Ignores a repeated navigation to the same target, so that a double tap opens only one screen. */
export function withDebounce<T>(target: string, perform: () => T): T | null {
  const time = performance.now();
  const isRepeated = last?.target === target && time - last.time <= WINDOW_MS;
  if (isRepeated) return null;

  last = { target, time };
  return perform();
}
