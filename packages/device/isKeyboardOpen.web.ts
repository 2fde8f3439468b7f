/** Browsers don't report the keyboard. On a phone it is open while a field has the focus. */
export const isKeyboardOpen = (): boolean => !!document.activeElement?.matches(':read-write');
