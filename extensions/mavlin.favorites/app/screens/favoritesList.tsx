import type { ComponentType, ReactNode } from 'react';
import type { ScreenProps } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import type { Item } from '@mavlin/vorsa-io';
import { createMapToggle, type MapState } from 'mavlin.cms';
import { connect } from 'react-redux';
import { FavoritesListScreen, type FavoritesListScreenProps } from './FavoritesListScreen';

/** Describes a list of favourites: its items, and how they are rendered. */
export interface FavoritesList<T extends Item> {
  /** The content type. */
  schema: string;
  renderRow: (item: T) => ReactNode;
  /** Renders the items on a map, to which the user can then switch. */
  renderMap?: (items: readonly T[]) => ReactNode;
}

interface Props<T extends Item> extends FavoritesListScreenProps<T> {
  description: FavoritesList<T>;
}

class DescribedFavorites<T extends Item> extends FavoritesListScreen<T, Props<T>, MapState> {
  override state = { mapView: false };
  private readonly map = createMapToggle(this);

  override componentDidUpdate(previous: Readonly<Props<T>>): void {
    super.componentDidUpdate(previous);
    if (!this.props.data.length && this.state.mapView) this.setState({ mapView: false });
  }

  override getNavBarProps(): Readonly<Record<string, unknown>> {
    const { data, description } = this.props;
    if (!description.renderMap) return super.getNavBarProps();
    return { headerRight: data.length ? this.map.getButton() : undefined };
  }

  override renderFavorite(item: T): ReactNode {
    return this.props.description.renderRow(item);
  }

  override renderData(data: readonly T[]): ReactNode {
    return this.state.mapView && data.length
      ? this.props.description.renderMap?.(data)
      : super.renderData(data);
  }
}

/**
 * Makes a screen that lists the favourites of one content type:
 * `favoritesList(ext('MyBooksScreen'), { schema, renderRow })`.
 */
export function favoritesList<T extends Item>(
  styleName: string,
  description: FavoritesList<T>,
): ComponentType<ScreenProps> {
  function FavoritesScreen(props: FavoritesListScreenProps<T>) {
    return <DescribedFavorites {...props} description={description} />;
  }

  const connectFavorites = connect(
    FavoritesListScreen.createMapStateToProps<T>(description.schema),
    FavoritesListScreen.createMapDispatchToProps(),
  );
  return connectFavorites(connectStyle(styleName)(FavoritesScreen));
}
