import { memo, useCallback } from 'react';
import type { ListRenderItem } from 'react-native';
import { GuardedItem } from './GuardedItem';
import type { ListViewProps } from './listViewProps';

interface RowProps {
  item: unknown;
  sectionId: string;
  rowId: string;
  render: ListViewProps<unknown>['renderRow'];
  extraData: unknown;
}

const Row = memo(function Row({ item, sectionId, rowId, render }: RowProps) {
  return <GuardedItem item={item} render={() => render(item, sectionId, rowId)} />;
});

type Rows<T> = Pick<
  ListViewProps<T>,
  | 'data'
  | 'renderRow'
  | 'extraData'
  | 'getSectionId'
  | 'renderSectionHeader'
  | 'hasFeaturedItem'
  | 'renderFeaturedItem'
>;

/** Renders an item as a row, below the header of its section when it is the first of it. */
export function useRenderItem<T>({
  data,
  renderRow,
  extraData,
  getSectionId,
  renderSectionHeader,
  hasFeaturedItem,
  renderFeaturedItem,
}: Rows<T>): ListRenderItem<T> {
  return useCallback(
    ({ item, index }) => {
      const isFeatured = hasFeaturedItem && index === 0;
      if (isFeatured && renderFeaturedItem) {
        return <GuardedItem item={item} render={() => renderFeaturedItem(item)} />;
      }

      const sectionId = getSectionId?.(item) ?? '';
      const before = index > (hasFeaturedItem ? 1 : 0) ? data[index - 1] : undefined;
      const isFirst = !!sectionId && (before === undefined || getSectionId?.(before) !== sectionId);

      return (
        <>
          {isFirst && renderSectionHeader?.(sectionId)}
          <Row
            item={item}
            sectionId={sectionId}
            rowId={String(index)}
            render={renderRow as RowProps['render']}
            extraData={extraData}
          />
        </>
      );
    },
    [
      data,
      extraData,
      getSectionId,
      hasFeaturedItem,
      renderFeaturedItem,
      renderRow,
      renderSectionHeader,
    ],
  );
}
