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

/** Renders an item as a row. The first one of a section has the section's header above it. */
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
      const firstRow = hasFeaturedItem ? 1 : 0;
      const previous = index > firstRow ? data[index - 1] : undefined;
      const isFirstOfSection =
        !!sectionId && (previous === undefined || getSectionId?.(previous) !== sectionId);

      return (
        <>
          {isFirstOfSection && renderSectionHeader?.(sectionId)}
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
