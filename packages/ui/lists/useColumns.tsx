import { useMemo } from 'react';
import { GridRow } from './GridRow';
import { GuardedItem } from './GuardedItem';
import { keyOf } from './keyOf';
import type { ListViewProps } from './listViewProps';

/** Props for a list whose items are the rows of a grid. */
function toGridProps<T>({
  data,
  columns = 1,
  isWide,
  renderRow,
  hasFeaturedItem,
  renderFeaturedItem,
  getSectionId,
  keyExtractor = keyOf,
}: ListViewProps<T>): ListViewProps<readonly T[]> {
  const [featured] = hasFeaturedItem ? data : [];
  const indexes = new Map(data.map((item, index) => [item, index]));
  const spanOf = (item: T) =>
    item === featured || isWide?.(item, indexes.get(item)!) ? columns : 1;

  const renderCell = (item: T, sectionId: string) => {
    const index = indexes.get(item)!;
    return (
      <GuardedItem
        key={keyExtractor(item, index)}
        item={item}
        render={() => renderRow(item, sectionId, String(index))}
      />
    );
  };

  return {
    data: GridRow.groupByRows(data, columns, spanOf),
    renderRow: (row, sectionId) => (
      <GridRow columns={columns / spanOf(row[0]!)}>
        {row.map((item) => renderCell(item, sectionId))}
      </GridRow>
    ),
    renderFeaturedItem: renderFeaturedItem && (([item]) => renderFeaturedItem(item!)),
    getSectionId: getSectionId && (([item]) => getSectionId(item!)),
    keyExtractor: ([item], index) => keyExtractor(item!, index),
  };
}

/** The props of a list, with its items grouped into rows if it has several columns. */
export function useColumns<T, P extends ListViewProps<T>>(props: P): P {
  const {
    data,
    columns = 1,
    isWide,
    renderRow,
    hasFeaturedItem,
    renderFeaturedItem,
    getSectionId,
    keyExtractor,
  } = props;
  const grid = useMemo(
    () =>
      columns > 1
        ? toGridProps({
            data,
            columns,
            isWide,
            renderRow,
            hasFeaturedItem,
            renderFeaturedItem,
            getSectionId,
            keyExtractor,
          })
        : undefined,
    [
      data,
      columns,
      isWide,
      renderRow,
      hasFeaturedItem,
      renderFeaturedItem,
      getSectionId,
      keyExtractor,
    ],
  );

  return grid ? { ...props, ...(grid as object) } : props;
}
