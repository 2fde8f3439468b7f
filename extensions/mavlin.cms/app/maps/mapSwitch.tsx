import { I18n, useTranslated } from '@mavlin/core';
import { animateNextLayout } from '@mavlin/device';
import { HeaderTextButton, type HeaderButtonProps } from 'mavlin.navigation';
import { ext } from '../ext';

/** The state of a list that can also be seen as a map. */
export interface MapState {
  mapView: boolean;
}

interface Switched {
  readonly state: Readonly<MapState>;
  setState(change: (state: Readonly<MapState>) => MapState): void;
}

/** Leads from a list to its map, and back. */
function MapToggle({ isMap, ...props }: HeaderButtonProps & { isMap: boolean }) {
  const title = useTranslated(() =>
    I18n.t(ext(isMap ? 'navBarListViewButton' : 'navBarMapViewButton')),
  );

  return <HeaderTextButton {...props} title={title} />;
}

/** Leads between a list and its map. `getButton` gives what the header shows for it. */
export function mapSwitch(screen: Switched) {
  const toggle = () => {
    animateNextLayout();
    screen.setState(({ mapView }) => ({ mapView: !mapView }));
  };

  // Each of the two stays the same function: the header is re-rendered for another one only.
  const toMap = (props: HeaderButtonProps) => (
    <MapToggle {...props} isMap={false} onPress={toggle} />
  );
  const toList = (props: HeaderButtonProps) => <MapToggle {...props} isMap onPress={toggle} />;

  return { toggle, getButton: () => (screen.state.mapView ? toList : toMap) };
}
