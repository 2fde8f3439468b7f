import { useMemo, type ReactNode } from 'react';
import { connectStyle, type Style } from '@mavlin/theme';
import { ListView, View, type ListViewProps } from '@mavlin/ui';
import { ext } from '../ext';
import {
  mapDataFor122Layout,
  type Grid122Resolvers,
  type Grid122Row,
} from '../services/mapDataFor122Layout';
import { EmptyState, type EmptyStateProps } from './EmptyState';
import type { GridRowItemProps } from './GridRowItemView';

export interface Grid122LayoutProps<T>
  extends
    Omit<ListViewProps<Grid122Row>, 'data' | 'renderRow' | 'style' | 'hasFeaturedItem'>,
    Grid122Resolvers<T>,
    EmptyStateProps {
  data: readonly T[];
  hasFeaturedItem?: boolean;
  onPress?: GridRowItemProps['onPress'];
  renderActions?: GridRowItemProps['renderActions'];
  renderRow?: (row: Grid122Row) => ReactNode;
  style?: { list?: Style };
}

const renderGridRow = (row: Grid122Row) => (
  <View styleName="flexible horizontal space-between">{row}</View>
);

function PlainGrid122Layout<T extends { id?: string }>(props: Grid122LayoutProps<T>) {
  const {
    data,
    hasFeaturedItem = false,
    onPress,
    renderActions,
    renderRow = renderGridRow,
    titleResolver,
    subtitleResolver,
    imageUrlResolver,
    emptyStateMessage,
    emptyStateIconName,
    emptyStateAction,
    style,
    ...list
  } = props;
  const rows = useMemo(
    () =>
      mapDataFor122Layout(
        data,
        onPress,
        hasFeaturedItem,
        { titleResolver, subtitleResolver, imageUrlResolver },
        renderActions,
      ),
    [
      data,
      onPress,
      hasFeaturedItem,
      titleResolver,
      subtitleResolver,
      imageUrlResolver,
      renderActions,
    ],
  );
  if (!data.length && emptyStateMessage) {
    return <EmptyState {...{ emptyStateMessage, emptyStateIconName, emptyStateAction }} />;
  }

  return (
    <ListView {...list} data={rows} renderRow={renderRow} style={{ listContent: style?.list }} />
  );
}

/** A list with its items in rows of one, two and two. */
export const Grid122Layout = connectStyle(ext('Grid122Layout'))(
  PlainGrid122Layout,
) as typeof PlainGrid122Layout;
