/**
 * As the page stands, which keeps the colours of the last theme (pageColors.web.ts); before there
 * was one as the device is set.
 */
export function getColorScheme(): 'light' | 'dark' | null {
  const { colorScheme } = document.documentElement.style;
  if (colorScheme === 'light' || colorScheme === 'dark') return colorScheme;
  return window.matchMedia('(prefers-color-scheme: dark)').matches ? 'dark' : 'light';
}
