import { Appearance } from 'react-native';

/** Whether the phone is set to light or dark colours, or null if that is unknown. */
export function getColorScheme(): 'light' | 'dark' | null {
  const scheme = Appearance.getColorScheme();
  return scheme === 'light' || scheme === 'dark' ? scheme : null;
}
