import { StatusBar } from 'react-native';
import type { StatusBarLook } from './types';

/**
 * Gives the status bar another look until the returned function is called. The latest look counts.
 */
export function pushStatusBar(look: StatusBarLook): () => void {
  const entry = StatusBar.pushStackEntry({ ...look, animated: true });
  return () => {
    StatusBar.popStackEntry(entry);
  };
}
