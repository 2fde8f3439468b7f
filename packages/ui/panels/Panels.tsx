import { useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { panels } from '@mavlin/device';

/** Draws what the device module wants shown over the app. Stands once, at the app's root. */
export function Panels() {
  const shown = useSyncExternalStore(panels.subscribe, panels.getShown);
  return <View>{shown.map((panel) => <View key={panel.id} />)}</View>;
}
