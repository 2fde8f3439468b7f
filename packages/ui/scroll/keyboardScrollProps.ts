/**
 * Scroll view props that let a press on a button work while the keyboard is open. By default the
 * first press only closes the keyboard.
 */
export const keyboardScrollProps = {
  keyboardShouldPersistTaps: 'handled',
  keyboardDismissMode: 'interactive',
} as const;
