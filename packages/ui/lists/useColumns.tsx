import { useMemo } from 'react';
import { GridRow } from './GridRow';
import { GuardedItem } from './GuardedItem';
import { keyOf } from './keyOf';
import type { ListViewProps } from './listViewProps';

/** For the list, a row of a grid is one item. */
function inRows<T>({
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
  const places = new Map(data.map((item, index) => [item, index]));
  const spanOf = (item: T) =>
    item === featured || isWide?.(item, places.get(item)!) ? columns : 1;

  const renderCell = (item: T, sectionId: string) => {
    const place = places.get(item)!;
    return (
      <GuardedItem
        key={keyExtractor(item, place)}
        item={item}
        render={() => renderRow(item, sectionId, String(place))}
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

/** The properties of a list, with its items grouped into rows when it has columns. */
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
        ? inRows({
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
