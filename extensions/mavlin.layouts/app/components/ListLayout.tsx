import { useCallback, type ReactNode } from 'react';
import { ListView, type ListViewProps } from '@mavlin/ui';
import { imageSource } from '../services/imageSource';
import { resolveProp, type Resolver } from '../services/resolveProp';
import { EmptyState, type EmptyStateProps } from './EmptyState';
import type { RowProps } from './rowProps';

export interface ListLayoutProps<T> extends Omit<ListViewProps<T>, 'renderRow'>, EmptyStateProps {
  titleResolver: Resolver<T>;
  imageUrlResolver?: Resolver<T>;
  /** Replaces the left and the right part. */
  subtitleResolver?: Resolver<T, ReactNode>;
  subtitleLeftResolver?: Resolver<T>;
  subtitleRightResolver?: Resolver<T>;
  onPress?: RowProps<T>['onPress'];
  renderActions?: RowProps<T>['renderActions'];
  /** Renders the rows instead of the layout. */
  renderRow?: (item: T) => ReactNode;
}

/**
 * A list that reads the content of its rows through resolvers, and renders each with `render`. All
 * other props go to `ListView`. Pass the same functions at each render: new ones render every row
 * again.
 */
export function ListLayout<T>({
  render,
  ...props
}: ListLayoutProps<T> & { render: (row: RowProps<T>) => ReactNode }) {
  const {
    titleResolver,
    imageUrlResolver,
    subtitleResolver,
    subtitleLeftResolver,
    subtitleRightResolver,
    onPress,
    renderActions,
    renderRow,
    emptyStateMessage,
    emptyStateIconName,
    emptyStateAction,
    ...list
  } = props;
  const renderItem = useCallback(
    (item: T) =>
      render({
        item,
        onPress,
        renderActions,
        title: resolveProp(item, titleResolver, ''),
        imageSource: imageSource(resolveProp(item, imageUrlResolver, '')),
        subtitle: resolveProp<T, ReactNode>(item, subtitleResolver, ''),
        subtitleLeft: resolveProp(item, subtitleLeftResolver, ''),
        subtitleRight: resolveProp(item, subtitleRightResolver, ''),
      }),
    [
      render,
      onPress,
      renderActions,
      titleResolver,
      imageUrlResolver,
      subtitleResolver,
      subtitleLeftResolver,
      subtitleRightResolver,
    ],
  );
  if (!list.data.length && emptyStateMessage) {
    return <EmptyState {...{ emptyStateMessage, emptyStateIconName, emptyStateAction }} />;
  }

  return <ListView {...list} renderRow={renderRow ?? renderItem} />;
}
