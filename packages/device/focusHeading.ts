/** Does nothing: a phone's screen reader begins a new screen at its top by itself. */
export const focusHeading =
  (_heading: unknown): (() => void) =>
  () => {};
