/** Sets the colours of the page around the app, and of the splash screen at the next start. */
export function setPageColors(background: string, isDark: boolean): void {
  const scheme = isDark ? 'dark' : 'light';
  document.body.style.background = background;
  document.documentElement.style.colorScheme = scheme;
  try {
    // index.html reads it before any other code has loaded.
    localStorage.setItem('colorScheme', scheme);
  } catch {
    /* The browser allows no storage for this page. */
  }
}
