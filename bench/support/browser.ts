export const pause = (milliseconds: number) =>
  new Promise((done) => {
    setTimeout(done, milliseconds);
  });

/** What tools/bench.mjs lets the page ask of the browser around it. */
const outside = globalThis as unknown as {
  heapWithoutCode: () => Promise<number>;
  slowDown: (times: number) => Promise<void>;
};

/** In MB, without the code that the browser compiles: see `tools/support/heapWithoutCode.mjs`. */
export const heapWithoutCode = (): Promise<number> => outside.heapWithoutCode();

/** Makes the page's processor so many times slower; 1 is its own speed. */
export const slowDown = (times: number): Promise<void> => outside.slowDown(times);
