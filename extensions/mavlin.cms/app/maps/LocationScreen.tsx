import { useLayoutEffect } from 'react';
import { getRouteParams, I18n, type ScreenProps } from '@mavlin/core';
import { openExternal } from '@mavlin/device';
import { Screen } from '@mavlin/ui';
import { MapView } from 'mavlin.application';
import {
  composeNavigationStyles,
  HeaderIconButton,
  navigateTo,
  type HeaderButtonProps,
  type ScreenName,
} from 'mavlin.navigation';
import { ext } from '../ext';
import { directionsTo, positionOf, type ContentLocation } from './location';

export interface LocationParams {
  title?: string | null;
  location?: ContentLocation | null;
  /** How many degrees the map spans at first. */
  span?: number;
}

/** Shows a place in the screen of that name, which is a `LocationScreen`. */
export const openLocation = (screenName: ScreenName, params: LocationParams): void => {
  navigateTo(screenName, { ...params });
};

/** The header over a place on a map: its name, and the way there. */
export function useLocationHeader(
  navigation: ScreenProps['navigation'],
  title: string | null = '',
  location: ContentLocation | null = null,
): void {
  useLayoutEffect(() => {
    const address = location && directionsTo(location);
    const headerRight = (props: HeaderButtonProps) => (
      <HeaderIconButton
        {...props}
        iconName="directions"
        aria-label={I18n.t(ext('directionsButton'))}
        onPress={() => openExternal(address!).catch(console.warn)}
      />
    );
    navigation?.setOptions({
      ...composeNavigationStyles(['noBorder']),
      title: title ?? '',
      headerRight: address ? headerRight : undefined,
    });
  }, [navigation, title, location]);
}

/** One place on a full map. */
export function LocationScreen({ navigation, route }: ScreenProps) {
  const { title, location, span = 0.01 } = getRouteParams<LocationParams>({ route });
  const position = positionOf(location ?? undefined);
  useLocationHeader(navigation, title, location);
  if (!position) return <Screen />;
  return (
    <Screen>
      <MapView
        markers={[{ ...position, title: location?.formattedAddress || title || '' }]}
        initialRegion={{ ...position, latitudeDelta: span, longitudeDelta: span }}
        selectedMarker={position}
      />
    </Screen>
  );
}
