import { useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, type ViewStyle } from 'react-native';
import { Zoom } from './Zoom';

export interface ZoomableProps {
  onTap: () => void;
  /** Called when the picture is enlarged, and when it is back in its original size. */
  onZoom: (isEnlarged: boolean) => void;
  style: ViewStyle;
  children: ReactNode;
}

/** A picture that can be enlarged by pinching or with a double tap. */
export function Zoomable({ onTap, onZoom, style, children }: ZoomableProps) {
  const [zoom] = useState(() => new Zoom());

  useLayoutEffect(() => {
    Object.assign(zoom, { onTap, onZoom });
  }, [zoom, onTap, onZoom]);

  useEffect(() => zoom.cancelTap, [zoom]);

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
