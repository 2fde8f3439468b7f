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

/** The elements of a row: one or two items. */
export type Grid122Row = readonly ReactElement[];

/** The component for an item, by its index. */
function getItemView(index: number, hasFeaturedItem: boolean) {
  if (index === 0 && hasFeaturedItem) return FeaturedGridRowItemView;
  return index % 5 === 0 ? FullGridRowItemView : HalfGridRowItemView;
}

/**
 * Arranges items in rows of one, two and two, repeatedly. The first item may be rendered as a
 * featured one, which doesn't change the pattern. The returned list has the request status of
 * `items`.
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
    const View = getItemView(index, hasFeaturedItem);
    const element = (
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
    const isSecondInRow = index % 5 === 2 || index % 5 === 4;
    if (isSecondInRow) rows.at(-1)?.push(element);
    else rows.push([element]);
  });

  cloneStatus(items, rows);

  return rows;
}
