// The page brings its splash screen along, so that it stands before any code has loaded.
export const keepSplashScreen = (): void => {};

export function hideSplashScreen(): void {
  document.getElementById('splash')?.remove();
  // For who measures the start.
  performance.mark('first screen');
}
