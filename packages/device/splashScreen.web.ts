// The page brings it along, so that it stands before any code has loaded.
const splash = (): HTMLElement | null => document.getElementById('splash');

export const keepSplashScreen = (): void => {};
export const hideSplashScreen = (): void => { splash()?.remove(); };
