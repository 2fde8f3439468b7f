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

/** What a list shows, as it stands when one of its items is opened or a map of them is rendered. */
export interface ShownList<T extends Item> {
  items: readonly T[];
  settings: ListScreenSettings;
  shortcut?: Shortcut;
  style: CmsListScreenProps<T>['style'];
}

/** What a row may need besides its item. */
export interface RowContext<T extends Item> {
  /** Calls `open` of the list. */
  onPress: (item: T) => void;
  settings: ListScreenSettings;
  /** Its place in the list, from 0. */
  position: number;
}

/** What a list holds, and how it looks. */
export interface ContentList<Loaded extends Item, T extends Item = Loaded> {
  /** The type of its items. */
  schema: string;
  /** Where the store keeps them. */
  lists: (state: AppState) => ContentLists<Loaded>;
  /**
   * What is shown of the items that were loaded; they are shown as they are by default. The same
   * list has to give the same one again, with its status (`cloneStatus`): else it is rendered at
   * every change of the app's state, and never as loading or failed.
   */
  reshape?: (items: readonly Loaded[]) => readonly T[];
  renderRow: (item: T, context: RowContext<T>) => ReactNode;
  /** The first item, where the settings feature it; it is a row as the others by default. */
  renderFeaturedItem?: (item: T, context: RowContext<T>) => ReactNode;
  /** For rows whose press depends on the rest of the list; others know by themselves what to do. */
  open?: (item: T, list: ShownList<T>) => void;
  columns?: number;
  /** Whether an item has a row of the columns for itself. */
  isWide?: (item: T, position: number) => boolean;
  /** With it, the list can also be seen as a map. */
  renderMap?: (items: readonly T[], list: ShownList<T>) => ReactNode;
  /** Whether the header leads to the map; it always does by default. */
  hasMapButton?: (list: ShownList<T>) => boolean;
  /** What the service is asked for besides the category and what was searched for. */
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

/** What the screen reads from the store, with the items as they are shown. */
function readShown<Loaded extends Item, T extends Item>({
  lists,
  reshape = (items) => items as readonly Item[] as readonly T[],
}: ContentList<Loaded, T>) {
  const readLoaded = createMapStateToProps<Loaded>(lists);

  return (state: AppState, props: ScreenProps) => {
    const { data, ...others } = readLoaded(state, props);
    return { ...others, data: reshape(data) };
  };
}

/**
 * Makes the list screen of one type of content. It loads, searches and pages the items of a
 * shortcut's categories; the description says what they are and how they look:
 * `contentList(ext('PeopleListScreen'), { schema, lists, renderRow })`.
 *
 * A screen that behaves otherwise is a class of its own: it extends `CmsListScreen`.
 */
export function contentList<Loaded extends Item, T extends Item = Loaded>(
  styleName: string,
  description: ContentList<Loaded, T>,
): ComponentType<ScreenProps> {
  function ContentListScreen(props: CmsListScreenProps<T>) {
    return <DescribedList {...props} description={description} />;
  }

  const connectList = connect(readShown(description), createMapDispatchToProps());
  // What has a place may be sorted by how near it is.
  const Screen = description.renderMap ? currentLocation(ContentListScreen) : ContentListScreen;

  return connectList(connectStyle(styleName)(Screen));
}
