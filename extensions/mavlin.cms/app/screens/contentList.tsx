import type { ComponentType, ReactNode } from 'react';
import { getRouteParams, type AppState, type ScreenProps } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import type { ListViewProps } from '@mavlin/ui';
import type { Item } from '@mavlin/vorsa-io';
import type { Shortcut } from 'mavlin.application';
import { connect } from 'react-redux';
import { currentLocation } from '../components/currentLocation';
import { MapListScreen } from '../maps/MapListScreen';
import type { ContentLists } from '../state';
import type { CmsListScreenProps } from './CmsListScreen';
import type { ContentQuery, FetchOptions } from './contentQuery';
import {
  createMapDispatchToProps,
  createMapStateToProps,
  type ListRouteParams,
  type ListScreenSettings,
} from './listConnection';

/** The current items and settings of a list, passed to the callbacks of its description. */
export interface ShownList<T extends Item> {
  items: readonly T[];
  settings: ListScreenSettings;
  shortcut?: Shortcut;
  style: CmsListScreenProps<T>['style'];
}

/** Passed to `renderRow` together with the item. */
export interface RowContext<T extends Item> {
  /** Calls `open` of the description. */
  onPress: (item: T) => void;
  settings: ListScreenSettings;
  /** The index in the list. */
  position: number;
}

/** Describes a list screen: its items, and how they are rendered. */
export interface ContentList<Loaded extends Item, T extends Item = Loaded> {
  /** The type of the items. */
  schema: string;
  /** Selects the lists from the store, which `cmsCollection` made. */
  lists: (state: AppState) => ContentLists<Loaded>;
  /**
   * Converts the loaded items to those that are shown. It has to be memoized, or the list is
   * re-rendered at every change of the store, and to copy the status with `cloneStatus`, or the
   * list is never shown as loading or failed.
   */
  reshape?: (items: readonly Loaded[]) => readonly T[];
  renderRow: (item: T, context: RowContext<T>) => ReactNode;
  /** Renders the first item if the settings feature it. By default it is an ordinary row. */
  renderFeaturedItem?: (item: T, context: RowContext<T>) => ReactNode;
  /** Handles `onPress` of the row context. Only needed if opening an item depends on the list. */
  open?: (item: T, list: ShownList<T>) => void;
  columns?: number;
  /** Whether an item spans all columns. */
  isWide?: (item: T, position: number) => boolean;
  /** Renders the items on a map, to which the user can then switch. */
  renderMap?: (items: readonly T[], list: ShownList<T>) => ReactNode;
  /** Whether the header has a button for the map. By default it does. */
  hasMapButton?: (list: ShownList<T>) => boolean;
  /** Additional parameters of the query. */
  filter?: () => ContentQuery;
}

interface Props<T extends Item> extends CmsListScreenProps<T> {
  description: Omit<ContentList<T>, 'lists' | 'reshape'>;
}

class DescribedList<T extends Item> extends MapListScreen<T, Props<T>> {
  constructor(props: Props<T>) {
    super(props);
    this.state = { ...this.state, schema: props.description.schema };
  }

  private getShownList(): ShownList<T> {
    const { data: items, screenSettings: settings, style } = this.props;
    const { shortcut } = getRouteParams<ListRouteParams>(this.props);
    return { items, settings, shortcut, style };
  }

  private getRowContext(position: number): RowContext<T> {
    return { onPress: this.openItem, settings: this.props.screenSettings, position };
  }

  openItem(item: T): void {
    this.props.description.open?.(item, this.getShownList());
  }

  override getQueryParams(options: FetchOptions): ContentQuery {
    return { ...super.getQueryParams(options), ...this.props.description.filter?.() };
  }

  override getListProps(): Partial<ListViewProps<T>> {
    const { columns, isWide, renderFeaturedItem } = this.props.description;
    const hasFeaturedItem = !!renderFeaturedItem && this.props.screenSettings.hasFeaturedItem;
    return { columns, isWide, hasFeaturedItem };
  }

  override renderRow(item: T, _section?: string, position = '0'): ReactNode {
    return this.props.description.renderRow(item, this.getRowContext(Number(position)));
  }

  override renderFeaturedItem(item: T): ReactNode {
    return this.props.description.renderFeaturedItem?.(item, this.getRowContext(0));
  }

  override hasMap(): boolean {
    return !!this.props.description.renderMap;
  }

  override hasMapToggle(): boolean {
    return this.props.description.hasMapButton?.(this.getShownList()) ?? true;
  }

  override renderMap(items: readonly T[]): ReactNode {
    return this.props.description.renderMap?.(items, this.getShownList());
  }
}

/** Makes the `mapStateToProps` of the screen, which applies `reshape`. */
function makeMapStateToProps<Loaded extends Item, T extends Item>({
  lists,
  reshape = (items) => items as readonly Item[] as readonly T[],
}: ContentList<Loaded, T>) {
  const mapLoadedState = createMapStateToProps<Loaded>(lists);

  return (state: AppState, props: ScreenProps) => {
    const { data, ...otherProps } = mapLoadedState(state, props);
    return { ...otherProps, data: reshape(data) };
  };
}

/**
 * Makes a list screen for one type of content, which loads, searches and pages the items of a
 * shortcut's categories: `contentList(ext('PeopleListScreen'), { schema, lists, renderRow })`.
 *
 * For a screen with different behaviour, extend `CmsListScreen` instead.
 */
export function contentList<Loaded extends Item, T extends Item = Loaded>(
  styleName: string,
  description: ContentList<Loaded, T>,
): ComponentType<ScreenProps> {
  function ContentListScreen(props: CmsListScreenProps<T>) {
    return <DescribedList {...props} description={description} />;
  }

  const connectList = connect(makeMapStateToProps(description), createMapDispatchToProps());
  // Only items with a location can be sorted by distance.
  const Screen = description.renderMap ? currentLocation(ContentListScreen) : ContentListScreen;

  return connectList(connectStyle(styleName)(Screen));
}
