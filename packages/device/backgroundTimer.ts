/** Like `setInterval`, but also in the background. Returns a function that stops it. */
export function startBackgroundInterval(tick: () => void, milliseconds: number): () => void {
  const timer = setInterval(tick, milliseconds);
  return () => {
    clearInterval(timer);
  };
}
