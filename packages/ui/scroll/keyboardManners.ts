/**
 * While somebody writes, a press does what it is meant for at once, instead of only closing the
 * keyboard.
 */
export const keyboardManners = {
  keyboardShouldPersistTaps: 'handled',
  keyboardDismissMode: 'interactive',
} as const;
