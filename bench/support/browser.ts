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

/** What tools/bench.mjs lets the page ask of the browser around it. */
const outside = globalThis as unknown as {
  heapWithoutCode: () => Promise<number>;
  slowDown: (times: number) => Promise<void>;
};

/** The same without the code that the browser compiles: see `tools/support/heapWithoutCode.mjs`. */
export const heapWithoutCode = (): Promise<number> => outside.heapWithoutCode();

/** Makes the page's processor so many times slower; 1 is its own speed. */
export const slowDown = (times: number): Promise<void> => outside.slowDown(times);
