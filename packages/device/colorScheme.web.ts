/**
 * The colour scheme of the page, which is that of the last theme (see pageColors.web.ts). At the
 * very first start it is that of the device.
 */
export function getColorScheme(): 'light' | 'dark' | null {
  const { colorScheme } = document.documentElement.style;
  if (colorScheme === 'light' || colorScheme === 'dark') return colorScheme;
  return window.matchMedia('(prefers-color-scheme: dark)').matches ? 'dark' : 'light';
}
