import type { ReactNode } from 'react';
import { animateNextLayout } from '@mavlin/device';
import type { Item } from '@mavlin/vorsa-io';
import { mapToggles } from 'mavlin.cms';
import { FavoritesListScreen, type FavoritesListScreenProps } from './FavoritesListScreen';

interface State {
  mapView: boolean;
}

/** Favourites that can also be seen on a map. */
export class MapFavoritesScreen<
  T extends Item,
  P extends FavoritesListScreenProps<T> = FavoritesListScreenProps<T>,
> extends FavoritesListScreen<T, P, State> {
  private readonly toggles = mapToggles(() => this.toggleMapView());

  constructor(props: P) {
    super(props);
    this.state = { mapView: false };
  }

  override componentDidUpdate(previous: Readonly<P>): void {
    super.componentDidUpdate(previous);
    if (!this.props.data.length && this.state.mapView) this.setState({ mapView: false });
  }

  toggleMapView(): void {
    animateNextLayout();
    this.setState(({ mapView }) => ({ mapView: !mapView }));
  }

  override getNavBarProps(): Readonly<Record<string, unknown>> {
    const toggle = this.state.mapView ? this.toggles.toList : this.toggles.toMap;
    return { headerRight: this.props.data.length ? toggle : undefined };
  }

  renderMap(_data: readonly T[]): ReactNode {
    return null;
  }

  override renderData(data: readonly T[]): ReactNode {
    return this.state.mapView && data.length ? this.renderMap(data) : super.renderData(data);
  }
}
