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
  /** The height and width of the initial region, in degrees. */
  span?: number;
}

/** Opens a location in the given screen, which must be a `LocationScreen`. */
export const openLocation = (screenName: ScreenName, params: LocationParams): void => {
  navigateTo(screenName, { ...params });
};

/** Sets the header of a map screen: the name of the location, and a button for directions. */
export function useLocationHeader(
  navigation: ScreenProps['navigation'],
  title: string | null = '',
  location: ContentLocation | null = null,
): void {
  useLayoutEffect(() => {
    const url = location && directionsTo(location);
    const headerRight = (props: HeaderButtonProps) => (
      <HeaderIconButton
        {...props}
        iconName="directions"
        aria-label={I18n.t(ext('directionsButton'))}
        onPress={() => openExternal(url!).catch(console.warn)}
      />
    );
    navigation?.setOptions({
      ...composeNavigationStyles(['noBorder']),
      title: title ?? '',
      headerRight: url ? headerRight : undefined,
    });
  }, [navigation, title, location]);
}

/** A map that shows one location. */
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
