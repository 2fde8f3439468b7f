// The splash screen is a part of index.html, so that it shows before any code has loaded.
export const keepSplashScreen = (): void => {};

export function hideSplashScreen(): void {
  document.getElementById('splash')?.remove();
  // bench/ measures the start by this mark.
  performance.mark('first screen');
}
