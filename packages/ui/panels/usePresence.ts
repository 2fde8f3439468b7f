import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { canAnimateNatively, motionTime } from '@mavlin/device';

const ENTER = 220;
const LEAVE = 160;

/** Keeps something mounted until it has left. `progress` runs from 0 (away) to 1 (there). */
export function usePresence(
  visible: boolean,
  onGone?: () => void,
): { isMounted: boolean; progress: Animated.Value } {
  const [progress] = useState(() => new Animated.Value(0));
  const [isMounted, setMounted] = useState(visible);
  if (visible && !isMounted) setMounted(true);

  // Not before it has left the view tree, too: what an iPhone opens over a dialog that is about to
  // go gets stuck with it.
  const gone = useEffectEvent(() => onGone?.());
  const wasMounted = useRef(isMounted);

  useEffect(() => {
    if (wasMounted.current && !isMounted) gone();
    wasMounted.current = isMounted;
  }, [isMounted]);

  useEffect(() => {
    if (!isMounted) return;
    const movement = Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration: motionTime(visible ? ENTER : LEAVE),
      easing: visible ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: canAnimateNatively,
    });

    movement.start(({ finished }) => {
      if (finished && !visible) setMounted(false);
    });

    return () => {
      movement.stop();
    };
  }, [isMounted, progress, visible]);

  return { isMounted, progress };
}
