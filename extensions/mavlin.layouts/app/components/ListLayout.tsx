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
  /** Draws every row in place of the layout's own. */
  renderRow?: (item: T) => ReactNode;
}

/**
 * A list whose rows are filled by resolvers; `draw` says how a row looks. Everything not named here
 * is the list view's. Rows are drawn again only for what has changed, as long as the functions stay
 * the same between two drawings.
 */
export function ListLayout<T>({
  draw,
  ...props
}: ListLayoutProps<T> & { draw: (row: RowProps<T>) => ReactNode }) {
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
  const drawItem = useCallback(
    (item: T) =>
      draw({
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
      draw,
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

  return <ListView {...list} renderRow={renderRow ?? drawItem} />;
}
