import { Fragment, type ReactNode } from 'react';
import type { Item } from '@mavlin/vorsa-io';
import {
  CmsListScreen,
  type CmsListScreenProps,
  type CmsListScreenState,
} from '../screens/CmsListScreen';
import type { ListScreenSettings } from '../screens/listConnection';
import { mapSwitch, type MapState } from './mapSwitch';

export type MapListScreenState = CmsListScreenState & MapState;

/** A list that can also be seen as a map. */
export class MapListScreen<
  T extends Item,
  P extends CmsListScreenProps<T> = CmsListScreenProps<T>,
  S extends MapListScreenState = MapListScreenState,
> extends CmsListScreen<T, P, S> {
  private readonly map = mapSwitch(this);

  constructor(props: P) {
    super(props);
    this.state = { ...this.state, mapView: false };
  }

  toggleMapView(): void {
    this.map.toggle();
  }

  /** Without a map it is a list as any other. */
  hasMap(): boolean {
    return true;
  }

  /** The way to the map has the header's place. */
  override getCategoryPickerType(): ListScreenSettings['categoryPickerType'] {
    const type = super.getCategoryPickerType();
    return this.hasMap() && type === 'navBarDropdown' ? 'dropdown' : type;
  }

  hasMapToggle(): boolean {
    return true;
  }

  override getNavBarProps(): Readonly<Record<string, unknown>> {
    const header = super.getNavBarProps();
    if (!this.hasMap()) return header;

    // Back from the map she always comes.
    const hasButton = this.state.mapView || this.hasMapToggle();
    return { ...header, headerRight: hasButton ? this.map.getButton() : undefined };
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
