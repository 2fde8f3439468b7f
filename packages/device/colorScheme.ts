import { Appearance } from 'react-native';

export type ColorScheme = 'light' | 'dark';

const named = (scheme: unknown): ColorScheme => (scheme === 'dark' ? 'dark' : 'light');

/** Whether the phone is set to light or dark colours. */
export const getColorScheme = (): ColorScheme => named(Appearance.getColorScheme());

/** Calls `listener` when that changes; returns how to stop it. */
export function onColorScheme(listener: (scheme: ColorScheme) => void): () => void {
  const subscription = Appearance.addChangeListener(({ colorScheme }) => { listener(named(colorScheme)); });
  return () => { subscription.remove(); };
}
