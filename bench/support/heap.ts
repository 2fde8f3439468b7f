export const pause = (milliseconds: number) => new Promise((done) => { setTimeout(done, milliseconds); });

/** What the page keeps, in MB: see `tools/support/measureHeap.mjs`. */
export const heap = (): Promise<number> => (globalThis as unknown as { measureHeap: () => Promise<number> }).measureHeap();
