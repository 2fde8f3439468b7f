/** A phone finds the beginning of a new screen by itself. */
export const beginAt =
  (_heading: unknown): (() => void) =>
  () => {};
