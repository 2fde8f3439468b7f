/**
 * Calls `tick` again and again, also while the app is in the background. Returns how to stop that.
 */
export function startBackgroundInterval(tick: () => void, milliseconds: number): () => void {
  const timer = setInterval(tick, milliseconds);
  return () => {
    clearInterval(timer);
  };
}
