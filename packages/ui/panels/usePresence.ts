import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { canAnimateNatively, animationTime } from '@mavlin/device';

const ENTER_MS = 220;
const LEAVE_MS = 160;

/**
 * Animates a component in and out, and keeps it mounted until it has faded out. `progress` runs
 * from 0 (hidden) to 1 (visible).
 */
export function usePresence(
  visible: boolean,
  onGone?: () => void,
): { isMounted: boolean; progress: Animated.Value } {
  const [progress] = useState(() => new Animated.Value(0));
  const [isMounted, setMounted] = useState(visible);
  if (visible && !isMounted) setMounted(true);

  // Called only after the component has been unmounted: on iPhones, anything that is opened over a
  // dialog that is still closing gets stuck.
  const notifyGone = useEffectEvent(() => onGone?.());
  const wasMounted = useRef(isMounted);

  useEffect(() => {
    if (wasMounted.current && !isMounted) notifyGone();
    wasMounted.current = isMounted;
  }, [isMounted]);

  useEffect(() => {
    if (!isMounted) return;
    const movement = Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration: animationTime(visible ? ENTER_MS : LEAVE_MS),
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
