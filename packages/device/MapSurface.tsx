import { useEffect, useState, type ComponentType } from 'react';
import { View } from 'react-native';
import { startNewRelease } from './newRelease';
import type { MapSurfaceProps } from './types';

/** A map. The library that draws it is large and rarely needed, so it loads with the first map. */
export function MapSurface(props: MapSurfaceProps) {
  const [{ Drawing }, setLoaded] = useState<{ Drawing?: ComponentType<MapSurfaceProps> }>({});

  useEffect(() => {
    import('./MapDrawing').then(
      ({ MapDrawing }) => {
        setLoaded({ Drawing: MapDrawing });
      },
      (error: unknown) => {
        console.warn('The map could not be loaded.', error);
        void startNewRelease(error);
      },
    );
  }, []);

  return Drawing ? <Drawing {...props} /> : <View style={props.style} />;
}
