import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { canAnimateNatively, motionTime } from '@mavlin/device';

const ENTER = 220, LEAVE = 160;

/** Keeps something drawn until it has left. `progress` runs from 0 (away) to 1 (there). */
export function usePresence(visible: boolean, onGone?: () => void): { isDrawn: boolean; progress: Animated.Value } {
  const [progress] = useState(() => new Animated.Value(0));
  const [isDrawn, setDrawn] = useState(visible);
  if (visible && !isDrawn) setDrawn(true);

  const gone = useRef(onGone);
  useEffect(() => { gone.current = onGone; });

  useEffect(() => {
    if (!isDrawn) return;
    const movement = Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration: motionTime(visible ? ENTER : LEAVE),
      easing: visible ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: canAnimateNatively,
    });
    movement.start(({ finished }) => {
      if (!finished || visible) return;
      setDrawn(false);
      gone.current?.();
    });
    return () => { movement.stop(); };
  }, [isDrawn, progress, visible]);

  return { isDrawn, progress };
}
