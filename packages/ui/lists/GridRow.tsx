import { cloneStatus } from '@mavlin/vorsa-io';
import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { connectStyle, type Style, type Styled } from '@mavlin/theme';
import { nativeStyle, type KitProps } from '../nativeStyle';

export type GridRowProps = Styled<{ columns: number; children?: ReactNode; testID?: string }>;

/**
 * Groups items into rows, in order. The spans of the items in a row add up to `columns` at most.
 * The returned list has the request status of `items`.
 */
function groupByRows<T>(
  items: readonly T[],
  columns: number,
  spanOf: (item: T) => number = () => 1,
): T[][] {
  const rows: T[][] = [];
  let freeColumns = 0;

  for (const item of items) {
    const span = spanOf(item);
    if (span > freeColumns) {
      rows.push([]);
      freeColumns = columns;
    }

    rows.at(-1)?.push(item);
    freeColumns -= span;
  }

  cloneStatus(items, rows);

  return rows;
}

function PlainGridRow({
  style,
  columns,
  children,
  ...props
}: KitProps<GridRowProps, { cell?: Style }>) {
  const cells = Children.toArray(children);
  const cellStyle = nativeStyle(style.cell);
  return (
    <View {...props} style={nativeStyle(style)}>
      {Array.from({ length: Math.max(columns, cells.length) }, (_, index) => (
        <View key={index} style={cellStyle}>
          {cells[index]}
        </View>
      ))}
    </View>
  );
}

/** A row of columns of equal width, one for each child. */
export const GridRow = Object.assign(connectStyle('mavlin.ui.GridRow')(PlainGridRow), {
  groupByRows,
});
