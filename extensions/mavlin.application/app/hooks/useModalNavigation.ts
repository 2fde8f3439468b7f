import { useRef, useState } from 'react';
import { Animated } from 'react-native';
import { canAnimateNatively, animationTime } from '@mavlin/device';

interface Options {
  initialNavigationHistory?: readonly string[];
  transitionDistance?: number;
  shouldAnimateForward?: boolean;
  shouldAnimateBack?: boolean;
}

/**
 * Navigates between views inside one modal. The caller renders the view of `currentRoute`, and
 * applies `translateX` and `opacity` to it.
 */
export function useModalNavigation({
  initialNavigationHistory = [],
  transitionDistance = 100,
  shouldAnimateForward = true,
  shouldAnimateBack = true,
}: Options = {}) {
  const [translateX] = useState(() => new Animated.Value(0));
  const [opacity] = useState(() => new Animated.Value(1));
  const [history, setHistory] = useState(initialNavigationHistory);
  const home = useRef(initialNavigationHistory);

  const slide = (value: Animated.Value, toValue: number, duration: number) =>
    Animated.timing(value, {
      toValue,
      duration: animationTime(duration),
      useNativeDriver: canAnimateNatively,
    });

  function show(next: readonly string[], from: number): void {
    Animated.parallel([slide(opacity, 0, 0), slide(translateX, from, 0)]).start(() => {
      setHistory(next);
      Animated.parallel([slide(translateX, 0, 200), slide(opacity, 1, 200)]).start();
    });
  }

  const back = (next: readonly string[]) => {
    if (shouldAnimateBack) show(next, -transitionDistance);
  };

  return {
    translateX,
    opacity,
    currentRoute: history.at(-1),
    navigateForward: (route: string) => {
      if (shouldAnimateForward) show([...history, route], transitionDistance);
    },
    navigateBack: () => {
      back(history.slice(0, -1));
    },
    goBackToHome: () => {
      back(home.current);
    },
  };
}
