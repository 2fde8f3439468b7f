import { useCallback, type ReactNode } from 'react';
import { ListView, type ListViewProps } from '@mavlin/ui';
import { imageSource } from '../services/imageSource';
import { resolveProp, type Resolver } from '../services/resolveProp';
import { EmptyState, type EmptyStateProps } from './EmptyState';
import type { RowProps } from './rowProps';

export interface ListLayoutProps<T> extends Omit<ListViewProps<T>, 'renderRow'>, EmptyStateProps {
  titleResolver: Resolver<T>;
  imageUrlResolver?: Resolver<T>;
  /** Takes precedence over the two parts. */
  subtitleResolver?: Resolver<T, ReactNode>;
  subtitleLeftResolver?: Resolver<T>;
  subtitleRightResolver?: Resolver<T>;
  onPress?: RowProps<T>['onPress'];
  renderActions?: RowProps<T>['renderActions'];
  /** Renders every row in place of the layout's own. */
  renderRow?: (item: T) => ReactNode;
}

/**
 * A list whose rows are filled by resolvers; `render` says how a row looks. Everything not named
 * here is the list view's. Rows are re-rendered only for what has changed, as long as the functions
 * stay the same between two renders.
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
