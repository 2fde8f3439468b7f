import { createContext, useContext, useState, type ReactNode } from 'react';
import { Animated } from 'react-native';

/**
 * Follows how far the screen in front is scrolled, in points. Headers work out their colours from
 * it.
 */
export type ScrollDriver = Pick<Animated.Value, 'interpolate'>;

const ScrollDriverContext = createContext(new Animated.Value(0));

/** Stands around the whole navigation. */
export function ScrollDriverProvider({ children }: { children?: ReactNode }) {
  const [driver] = useState(() => new Animated.Value(0));
  return <ScrollDriverContext.Provider value={driver}>{children}</ScrollDriverContext.Provider>;
}

/** For scroll views, which write it. */
export const useDrivenValue = (): Animated.Value => useContext(ScrollDriverContext);
export const useScrollDriver = (): ScrollDriver => useContext(ScrollDriverContext);
