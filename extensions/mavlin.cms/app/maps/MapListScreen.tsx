import { Fragment, type ReactNode } from 'react';
import type { Item } from '@mavlin/vorsa-io';
import {
  CmsListScreen,
  type CmsListScreenProps,
  type CmsListScreenState,
} from '../screens/CmsListScreen';
import type { ListScreenSettings } from '../screens/listConnection';
import { createMapToggle, type MapState } from './createMapToggle';

export type MapListScreenState = CmsListScreenState & MapState;

/** A list that the user can switch to a map. */
export class MapListScreen<
  T extends Item,
  P extends CmsListScreenProps<T> = CmsListScreenProps<T>,
  S extends MapListScreenState = MapListScreenState,
> extends CmsListScreen<T, P, S> {
  private readonly map = createMapToggle(this);

  constructor(props: P) {
    super(props);
    this.state = { ...this.state, mapView: false };
  }

  toggleMapView(): void {
    this.map.toggle();
  }

  /** If false, the screen is an ordinary list. */
  hasMap(): boolean {
    return true;
  }

  /** The picker moves below the header, where the button for the map needs the space. */
  override getCategoryPickerType(): ListScreenSettings['categoryPickerType'] {
    const type = super.getCategoryPickerType();
    return this.hasMap() && type === 'navBarDropdown' ? 'dropdown' : type;
  }

  /** Whether the header has a button for the map. */
  hasMapToggle(): boolean {
    return true;
  }

  override getNavBarProps(): Readonly<Record<string, unknown>> {
    const header = super.getNavBarProps();
    if (!this.hasMap()) return header;

    // On the map the button always exists, as the only way back to the list.
    const hasButton = this.state.mapView || this.hasMapToggle();
    return { ...header, headerRight: hasButton ? this.map.getButton() : undefined };
  }

  renderMap(_data: readonly T[]): ReactNode {
    return null;
  }

  override renderItems(data: readonly T[]): ReactNode {
    if (!this.state.mapView) return super.renderItems(data);
    // The key mounts a new map for another category or search, which starts in the region of its
    // items.
    return <Fragment key={this.props.list}>{this.renderMap(data)}</Fragment>;
  }
}
