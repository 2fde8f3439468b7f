import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { BrowserMap } from './BrowserMap.web';
import type { MapSurfaceProps } from './types';

export function MapDrawing(props: MapSurfaceProps) {
  const frame = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<BrowserMap>();

  useEffect(() => {
    const created = new BrowserMap(frame.current!);
    setMap(created);

    return () => {
      created.remove();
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

// `isolation` keeps the parts of the map, which have a z-index, below the app's own panels.
const FILL = { position: 'absolute', inset: 0, isolation: 'isolate', background: 'none' } as const;
