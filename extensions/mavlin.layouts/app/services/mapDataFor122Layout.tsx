import type { ReactElement } from 'react';
import { GuardedItem } from '@mavlin/ui';
import { cloneStatus } from '@mavlin/vorsa-io';
import {
  FeaturedGridRowItemView,
  FullGridRowItemView,
  HalfGridRowItemView,
  type GridRowItemProps,
} from '../components/GridRowItemView';
import { resolveProp, type Resolver } from './resolveProp';

export interface Grid122Resolvers<T> {
  titleResolver: Resolver<T>;
  subtitleResolver?: Resolver<T>;
  imageUrlResolver?: Resolver<T>;
}

/** One or two ready item views. */
export type Grid122Row = readonly ReactElement[];

/**
 * Rows of one, two and two items, and again; the first item may be rendered as the featured one,
 * which never shifts the pattern. The list of rows keeps the status of the items' list.
 */
export function mapDataFor122Layout<T extends { id?: string }>(
  items: readonly T[],
  onPress: GridRowItemProps['onPress'],
  hasFeaturedItem: boolean,
  { titleResolver, subtitleResolver, imageUrlResolver }: Grid122Resolvers<T>,
  renderActions?: GridRowItemProps['renderActions'],
): readonly Grid122Row[] {
  const rows: ReactElement[][] = [];

  items.forEach((item, index) => {
    const inPattern = index % 5;
    const View =
      index === 0 && hasFeaturedItem
        ? FeaturedGridRowItemView
        : inPattern === 0
          ? FullGridRowItemView
          : HalfGridRowItemView;
    const view = (
      <GuardedItem
        key={item.id ?? index}
        item={item}
        render={() => (
          <View
            id={item.id as string}
            title={resolveProp(item, titleResolver, '')}
            subtitle={resolveProp(item, subtitleResolver, '')}
            imageUrl={resolveProp(item, imageUrlResolver, '')}
            onPress={onPress}
            renderActions={renderActions}
          />
        )}
      />
    );
    if (inPattern === 2 || inPattern === 4) rows.at(-1)?.push(view);
    else rows.push([view]);
  });

  cloneStatus(items, rows);

  return rows;
}
