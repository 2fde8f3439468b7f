import { cloneStatus } from '@mavlin/vorsa-io';
import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { connectStyle, type Style, type Styled } from '@mavlin/theme';
import { nativeStyle, type KitProps } from '../nativeStyle';

export type GridRowProps = Styled<{ columns: number; children?: ReactNode; testID?: string }>;

/**
 * Rows of items, in order, whose spans add up to `columns` at most. The list of rows keeps the
 * status of the items' list.
 */
function groupByRows<T>(
  items: readonly T[],
  columns: number,
  spanOf: (item: T) => number = () => 1,
): T[][] {
  const rows: T[][] = [];
  let room = 0;
  for (const item of items) {
    const span = spanOf(item);
    if (span > room) {
      rows.push([]);
      room = columns;
    }

    rows.at(-1)?.push(item);
    room -= span;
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

/** A row of equal columns. */
export const GridRow = Object.assign(connectStyle('mavlin.ui.GridRow')(PlainGridRow), {
  groupByRows,
});
