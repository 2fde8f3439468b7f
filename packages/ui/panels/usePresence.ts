import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { canAnimateNatively, motionTime } from '@mavlin/device';

const ENTER = 220;
const LEAVE = 160;

/** Keeps something drawn until it has left. `progress` runs from 0 (away) to 1 (there). */
export function usePresence(
  visible: boolean,
  onGone?: () => void,
): { isDrawn: boolean; progress: Animated.Value } {
  const [progress] = useState(() => new Animated.Value(0));
  const [isDrawn, setDrawn] = useState(visible);
  if (visible && !isDrawn) setDrawn(true);

  // Not before it has left the view tree, too: what an iPhone opens over a dialog that is about to
  // go gets stuck with it.
  const gone = useEffectEvent(() => onGone?.());
  const wasDrawn = useRef(isDrawn);

  useEffect(() => {
    if (wasDrawn.current && !isDrawn) gone();
    wasDrawn.current = isDrawn;
  }, [isDrawn]);

  useEffect(() => {
    if (!isDrawn) return;
    const movement = Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration: motionTime(visible ? ENTER : LEAVE),
      easing: visible ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: canAnimateNatively,
    });

    movement.start(({ finished }) => {
      if (finished && !visible) setDrawn(false);
    });

    return () => {
      movement.stop();
    };
  }, [isDrawn, progress, visible]);

  return { isDrawn, progress };
}
