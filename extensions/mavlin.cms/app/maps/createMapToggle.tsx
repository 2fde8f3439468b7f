import { I18n, useTranslated } from '@mavlin/core';
import { animateNextLayout } from '@mavlin/device';
import { HeaderTextButton, type HeaderButtonProps } from 'mavlin.navigation';
import { ext } from '../ext';

/** The state of a screen with a list and a map. */
export interface MapState {
  mapView: boolean;
}

interface SwitchableScreen {
  readonly state: Readonly<MapState>;
  setState(change: (state: Readonly<MapState>) => MapState): void;
}

/** The header button that switches between the list and the map. */
function MapToggle({ isMap, ...props }: HeaderButtonProps & { isMap: boolean }) {
  const title = useTranslated(() =>
    I18n.t(ext(isMap ? 'navBarListViewButton' : 'navBarMapViewButton')),
  );

  return <HeaderTextButton {...props} title={title} />;
}

/**
 * Switches a screen between its list and its map. `getButton` returns a component for
 * `headerRight`.
 */
export function createMapToggle(screen: SwitchableScreen) {
  const toggle = () => {
    animateNextLayout();
    screen.setState(({ mapView }) => ({ mapView: !mapView }));
  };

  // Created once: the header would be re-rendered for each new function.
  const toMap = (props: HeaderButtonProps) => (
    <MapToggle {...props} isMap={false} onPress={toggle} />
  );
  const toList = (props: HeaderButtonProps) => <MapToggle {...props} isMap onPress={toggle} />;

  return { toggle, getButton: () => (screen.state.mapView ? toList : toMap) };
}
