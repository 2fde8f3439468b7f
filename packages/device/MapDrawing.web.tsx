import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { BrowserMap } from './BrowserMap.web';
import type { MapSurfaceProps } from './types';

export function MapDrawing(props: MapSurfaceProps) {
  const frame = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<BrowserMap>();

  useEffect(() => {
    const made = new BrowserMap(frame.current!);
    setMap(made);

    return () => {
      made.remove();
    };
  }, []);

  useEffect(() => {
    map?.show(props);
  }, [map, props]);

  return (
    <View style={props.style}>
      <div ref={frame} style={FILL} />
    </View>
  );
}

// Nothing of the map may lie over the app's own panels.
const FILL = { position: 'absolute', inset: 0, isolation: 'isolate', background: 'none' } as const;
