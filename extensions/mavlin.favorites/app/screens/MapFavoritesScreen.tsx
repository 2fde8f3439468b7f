import type { ReactNode } from 'react';
import { animateNextLayout } from '@mavlin/device';
import type { Item } from '@mavlin/vorsa-io';
import { MapToggle } from 'mavlin.cms';
import type { HeaderButtonProps } from 'mavlin.navigation';
import { FavoritesListScreen, type FavoritesListScreenProps } from './FavoritesListScreen';

interface State {
  mapView: boolean;
}

/** Favourites that can also be seen on a map. */
export class MapFavoritesScreen<
  T extends Item,
  P extends FavoritesListScreenProps<T> = FavoritesListScreenProps<T>,
> extends FavoritesListScreen<T, P, State> {
  constructor(props: P) {
    super(props);
    this.state = { mapView: false };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.refreshHeader();
  }

  override componentDidUpdate(previous: Readonly<P>, previousState?: Readonly<State>): void {
    super.componentDidUpdate(previous);
    if (!this.props.data.length && this.state.mapView) this.setState({ mapView: false });
    if (
      !this.props.data.length !== !previous.data.length ||
      this.state.mapView !== previousState?.mapView
    ) {
      this.refreshHeader();
    }
  }

  toggleMapView(): void {
    animateNextLayout();
    this.setState(({ mapView }) => ({ mapView: !mapView }));
  }

  private refreshHeader(): void {
    const { mapView } = this.state;
    const toggle = (props: HeaderButtonProps) => (
      <MapToggle {...props} isMap={mapView} onPress={this.toggleMapView} />
    );
    this.props.navigation?.setOptions({ headerRight: this.props.data.length ? toggle : undefined });
  }

  renderMap(_data: readonly T[]): ReactNode {
    return null;
  }

  override renderData(data: readonly T[]): ReactNode {
    return this.state.mapView && data.length ? this.renderMap(data) : super.renderData(data);
  }
}
