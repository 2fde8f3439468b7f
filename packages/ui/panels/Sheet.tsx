import { useState, type ReactNode } from 'react';
import { Animated, View } from 'react-native';
import { canAnimateNatively, motionTime, windowSize } from '@mavlin/device';
import { connectStyle, type Style, type Styled } from '@mavlin/theme';
import { usePullDown } from '../scroll/usePullDown';
import { nativeStyle, type KitProps } from '../nativeStyle';
import { Cover, type CoverProps } from './Cover';

export type SheetProps = Styled<
  Pick<CoverProps, 'visible' | 'onGone' | 'aria-label'> & {
    /**
     * The user has turned away from it: by a swipe down, a touch beside it, the back button or
     * Escape.
     */
    onDismiss: () => void;
    /** Its content scrolls: then only the handle at its top pulls it down. */
    hasScrollingContent?: boolean;
    children?: ReactNode;
  }
>;

/** A pull that far, in points, or that fast, in points a millisecond, sends the sheet away. */
const FAR = 90;
const FAST = 0.6;

interface SheetParts {
  handle?: Style;
  grip?: Style;
}

function SheetBody({
  style,
  progress,
  onDismiss,
  hasScrollingContent,
  children,
}: KitProps<SheetProps, SheetParts> & { progress: Animated.Value }) {
  const [height, setHeight] = useState(windowSize.height / 2);
  const [pulled] = useState(() => new Animated.Value(0));

  const handlers = usePullDown({
    onMove: (distance) => {
      pulled.setValue(distance);
    },
    onEnd: (distance, speed) => {
      if (distance > FAR || speed > FAST) {
        onDismiss();
      } else {
        Animated.timing(pulled, {
          toValue: 0,
          duration: motionTime(180),
          useNativeDriver: canAnimateNatively,
        }).start();
      }
    },
  });

  const slide = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });

  return (
    <Animated.View
      onLayout={(event) => setHeight(event.nativeEvent.layout.height)}
      style={[nativeStyle(style), { transform: [{ translateY: Animated.add(slide, pulled) }] }]}
      {...(!hasScrollingContent && handlers)}
    >
      <View style={nativeStyle(style.handle)} {...(hasScrollingContent && handlers)}>
        <View style={nativeStyle(style.grip)} />
      </View>
      {children}
    </Animated.View>
  );
}

function PlainSheet(props: KitProps<SheetProps, SheetParts>) {
  const { visible, onGone, onDismiss } = props;
  return (
    <Cover visible={visible} onGone={onGone} onDismiss={onDismiss} aria-label={props['aria-label']}>
      {(progress) => <SheetBody {...props} progress={progress} />}
    </Cover>
  );
}

/** Slides in from the bottom, over the app. */
export const Sheet = connectStyle('mavlin.ui.Sheet')(PlainSheet);
