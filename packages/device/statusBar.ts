import { StatusBar } from 'react-native';

export interface StatusBarLook { barStyle?: 'light-content' | 'dark-content'; backgroundColor?: string }

/** Gives the status bar another look until the returned function is called. The latest look counts. */
export function pushStatusBar(look: StatusBarLook): () => void {
  const entry = StatusBar.pushStackEntry({ ...look, animated: true });
  return () => { StatusBar.popStackEntry(entry); };
}
