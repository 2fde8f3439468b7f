import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { animateNextLayout, canAnimateNatively, animationTime } from '@mavlin/device';
import { layer } from './layer';

/** Animates the flash of a camera, once. */
export function Flash({ onEnd }: { onEnd: () => void }) {
  const [value] = useState(() => new Animated.Value(0));

  useEffect(() => {
    animateNextLayout();
    const flash = Animated.timing(value, {
      toValue: 100,
      duration: animationTime(300),
      useNativeDriver: canAnimateNatively,
    });

    flash.start(({ finished }) => {
      if (finished) onEnd();
    });

    return () => {
      flash.stop();
    };
  }, [value, onEnd]);

  return (
    <Animated.View
      pointerEvents="none"
      style={[
        layer.whole,
        styles.white,
        { opacity: value.interpolate({ inputRange: [0, 30, 100], outputRange: [0, 1, 0] }) },
      ]}
    />
  );
}

const styles = StyleSheet.create({ white: { backgroundColor: 'white' } });
