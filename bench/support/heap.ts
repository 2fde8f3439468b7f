export const pause = (milliseconds: number) =>
  new Promise((done) => {
    setTimeout(done, milliseconds);
  });

/** In MB, after a forced collection. */
export async function heap(): Promise<number> {
  const { gc, performance } = globalThis as unknown as {
    gc?: () => void;
    performance: { memory?: { usedJSHeapSize: number } };
  };
  if (!gc || !performance.memory) {
    throw new Error(
      'The browser must be started with --js-flags=--expose-gc and --enable-precise-memory-info.',
    );
  }

  for (let round = 0; round < 3; round++) {
    gc();
    await pause(100);
  }

  return performance.memory.usedJSHeapSize / 1e6;
}

/** The same without the code that the browser compiles: see `tools/support/heapWithoutCode.mjs`. */
export const heapWithoutCode = (): Promise<number> =>
  (globalThis as unknown as { heapWithoutCode: () => Promise<number> }).heapWithoutCode();
