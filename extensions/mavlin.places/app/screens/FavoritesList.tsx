import type { ReactNode } from 'react';
import { animateNextLayout } from '@mavlin/device';
import { MapToggle } from 'mavlin.cms';
import { FavoritesListScreen, type FavoritesListScreenProps } from 'mavlin.favorites';
import type { HeaderButtonProps } from 'mavlin.navigation';
import { MapList } from '../components/MapList';
import { PlaceIconView, PlacePhotoView } from '../components/placeViews';
import type { Place } from '../state';

type Props = FavoritesListScreenProps<Place>;

/** The places that the user has kept, as a list or on a map. */
export class FavoritesList extends FavoritesListScreen<Place, Props, { mapView: boolean }> {
  constructor(props: Props) {
    super(props);
    this.state = { mapView: false };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.refreshHeader();
  }

  override componentDidUpdate(previous: Readonly<Props>, previousState?: Readonly<{ mapView: boolean }>): void {
    super.componentDidUpdate(previous);
    if (!this.props.data.length && this.state.mapView) this.setState({ mapView: false });
    if (!this.props.data.length !== !previous.data.length || this.state.mapView !== previousState?.mapView) this.refreshHeader();
  }

  toggleMapView(): void {
    animateNextLayout();
    this.setState(({ mapView }) => ({ mapView: !mapView }));
  }

  private refreshHeader(): void {
    const { mapView } = this.state;
    const toggle = (props: HeaderButtonProps) => <MapToggle {...props} isMap={mapView} onPress={this.toggleMapView} />;
    this.props.navigation?.setOptions({ headerRight: this.props.data.length ? toggle : undefined });
  }

  override renderFavorite(place: Place): ReactNode {
    return <PlacePhotoView place={place} />;
  }

  override renderData(places: readonly Place[]): ReactNode {
    return this.state.mapView && places.length ? <MapList places={places} /> : super.renderData(places);
  }
}

/** The same in rows with a small picture. */
export class FavoritesListWithIcons extends FavoritesList {
  override renderFavorite(place: Place): ReactNode {
    return <PlaceIconView place={place} />;
  }
}
