import { useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, type ViewStyle } from 'react-native';
import { Zoom } from './Zoom';

export interface ZoomableProps {
  onTap: () => void;
  /** Called when the picture becomes larger than it is, and when it is back. */
  onLarger: (isLarger: boolean) => void;
  style: ViewStyle;
  children: ReactNode;
}

export function Zoomable({ onTap, onLarger, style, children }: ZoomableProps) {
  const [zoom] = useState(() => new Zoom());

  useLayoutEffect(() => {
    Object.assign(zoom, { onTap, onLarger });
  }, [zoom, onTap, onLarger]);

  useEffect(() => zoom.stop, [zoom]);
  return (
    <Animated.View {...zoom.responder.panHandlers} style={style} onLayout={zoom.measure}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { transform: [{ translateX: zoom.x }, { translateY: zoom.y }, { scale: zoom.scale }] },
        ]}
      >
        {children}
      </Animated.View>
    </Animated.View>
  );
}
