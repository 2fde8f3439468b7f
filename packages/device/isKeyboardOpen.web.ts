/** No browser tells it. On a phone it is open as long as she is in a field. */
export const isKeyboardOpen = (): boolean => !!document.activeElement?.matches(':read-write');
