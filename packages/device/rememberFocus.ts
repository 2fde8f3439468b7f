/** Does nothing: a phone's screen reader returns to its last position by itself. */
export const rememberFocus = (): (() => void) => () => {};
