/** Gives the browser's page around the app the colours of its theme, and its splash screen at the next start. A phone app has none. */
export const setPageColors = (_background: string, _isDark: boolean): void => {};
