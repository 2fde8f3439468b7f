/** On the phone the system itself leads screen readers back to where they were. */
export const rememberFocus = (): (() => void) => () => {};
