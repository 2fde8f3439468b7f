import { StatusBar } from 'react-native';
import type { StatusBarLook } from './types';

/** Changes the status bar until the returned function is called. The latest change wins. */
export function pushStatusBar(look: StatusBarLook): () => void {
  const entry = StatusBar.pushStackEntry({ ...look, animated: true });
  return () => {
    StatusBar.popStackEntry(entry);
  };
}
