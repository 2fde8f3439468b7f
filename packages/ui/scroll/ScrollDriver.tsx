import { createContext, useContext, useState, type ReactNode } from 'react';
import { Animated } from 'react-native';

/**
 * An animated value that follows the scroll offset of the screen in front, in points. Headers
 * derive their colours from it.
 */
export type ScrollDriver = Pick<Animated.Value, 'interpolate'>;

const ScrollDriverContext = createContext(new Animated.Value(0));

/** Surrounds the whole navigation. */
export function ScrollDriverProvider({ children }: { children?: ReactNode }) {
  const [driver] = useState(() => new Animated.Value(0));
  return <ScrollDriverContext.Provider value={driver}>{children}</ScrollDriverContext.Provider>;
}

/** The same value, for scroll views, which set it. */
export const useScrollValue = (): Animated.Value => useContext(ScrollDriverContext);
export const useScrollDriver = (): ScrollDriver => useContext(ScrollDriverContext);
