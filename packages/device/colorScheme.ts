import { Appearance } from 'react-native';

export type ColorScheme = 'light' | 'dark';

/** Whether the phone is set to light or dark colours; nothing when it doesn't say. */
export function getColorScheme(): ColorScheme | null {
  const scheme = Appearance.getColorScheme();
  return scheme === 'light' || scheme === 'dark' ? scheme : null;
}
