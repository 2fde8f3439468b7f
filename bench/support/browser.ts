export const pause = (milliseconds: number) =>
  new Promise((done) => {
    setTimeout(done, milliseconds);
  });

/** Functions that tools/bench.mjs gives the page, to control the browser. */
const browser = globalThis as unknown as {
  heapWithoutCode: () => Promise<number>;
  slowDown: (times: number) => Promise<void>;
};

/** In MB, without the code that the browser compiles: see `tools/support/heapWithoutCode.mjs`. */
export const heapWithoutCode = (): Promise<number> => browser.heapWithoutCode();

/** Makes the CPU of the page so many times slower. 1 is its normal speed. */
export const slowDown = (times: number): Promise<void> => browser.slowDown(times);
