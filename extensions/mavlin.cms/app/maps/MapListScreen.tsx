import { Fragment, type ReactNode } from 'react';
import { animateNextLayout } from '@mavlin/device';
import type { Item } from '@mavlin/vorsa-io';
import {
  CmsListScreen,
  type CmsListScreenProps,
  type CmsListScreenState,
} from '../screens/CmsListScreen';
import type { ListScreenSettings } from '../screens/listConnection';
import { mapToggles } from './MapToggle';

export interface MapListScreenState extends CmsListScreenState {
  mapView: boolean;
}

/** A list that can also be seen as a map. */
export class MapListScreen<
  T extends Item,
  P extends CmsListScreenProps<T> = CmsListScreenProps<T>,
  S extends MapListScreenState = MapListScreenState,
> extends CmsListScreen<T, P, S> {
  private readonly toggles = mapToggles(() => this.toggleMapView());

  constructor(props: P) {
    super(props);
    this.state = { ...this.state, mapView: false };
  }

  toggleMapView(): void {
    animateNextLayout();
    this.setState(({ mapView }) => ({ mapView: !mapView }));
  }

  /** The way to the map has the header's place. */
  override getCategoryPickerType(): ListScreenSettings['categoryPickerType'] {
    const type = super.getCategoryPickerType();
    return type === 'navBarDropdown' ? 'dropdown' : type;
  }

  hasMapToggle(): boolean {
    return true;
  }

  override getNavBarProps(): Readonly<Record<string, unknown>> {
    const toggle = this.state.mapView ? this.toggles.toList : this.toggles.toMap;
    return { ...super.getNavBarProps(), headerRight: this.hasMapToggle() ? toggle : undefined };
  }

  renderMap(_data: readonly T[]): ReactNode {
    return null;
  }

  override renderItems(data: readonly T[]): ReactNode {
    if (!this.state.mapView) return super.renderItems(data);
    // Another category has its places elsewhere, and so has what was searched for: the map starts
    // anew where they are.
    return <Fragment key={this.props.list}>{this.renderMap(data)}</Fragment>;
  }
}
