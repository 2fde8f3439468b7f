import type { ReactNode } from 'react';
import { connectStyle, type Style } from '@mavlin/theme';
import { EmptyStateView, ListView, View, type ListViewProps } from '@mavlin/ui';
import { ext } from '../ext';
import { mapDataFor122Layout, type Grid122Resolvers, type Grid122Row } from '../services/mapDataFor122Layout';
import type { GridRowItemProps } from './GridRowItemView';
import type { EmptyStateProps } from './ListLayout';

export interface Grid122LayoutProps<T> extends Omit<ListViewProps<Grid122Row>, 'data' | 'renderRow' | 'style' | 'hasFeaturedItem'>, Grid122Resolvers<T>, EmptyStateProps {
  data: readonly T[];
  hasFeaturedItem?: boolean;
  onPress?: GridRowItemProps['onPress'];
  renderActions?: GridRowItemProps['renderActions'];
  renderRow?: (row: Grid122Row) => ReactNode;
  style?: Readonly<Record<string, Style>>;
}

const drawRow = (row: Grid122Row) => <View styleName="flexible horizontal space-between">{row}</View>;

function Grid122<T extends { id?: string }>(props: Grid122LayoutProps<T>) {
  const {
    data, hasFeaturedItem = false, onPress, renderActions, renderRow = drawRow, titleResolver, subtitleResolver, imageUrlResolver,
    emptyStateMessage, emptyStateIconName, emptyStateAction, style, ...list
  } = props;
  if (!data.length && emptyStateMessage)
    return <EmptyStateView message={emptyStateMessage} icon={emptyStateIconName} onRetry={emptyStateAction} />;
  const rows = mapDataFor122Layout(data, onPress, hasFeaturedItem, { titleResolver, subtitleResolver, imageUrlResolver }, renderActions);
  return <ListView {...list} data={rows} renderRow={renderRow} style={{ listContent: style?.['list'] }} />;
}

/** Items in rows of one, two and two. */
export const Grid122Layout = connectStyle(ext('Grid122Layout'))(Grid122) as typeof Grid122;
