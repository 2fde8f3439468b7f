import { createStatus, getStatus, setStatus } from '@mavlin/vorsa-io';
import { GridRow } from './GridRow';

it.each([
  { items: '', columns: 2, rows: [] },
  { items: 'abcde', columns: 2, rows: ['ab', 'cd', 'e'] },
  { items: 'abcde', columns: 3, rows: ['abc', 'de'] },
  // A capital letter takes two columns.
  { items: 'Abcd', columns: 2, rows: ['A', 'bc', 'd'] },
  { items: 'aBc', columns: 2, rows: ['a', 'B', 'c'] },
  { items: 'aBc', columns: 3, rows: ['aB', 'c'] },
  { items: 'AB', columns: 1, rows: ['A', 'B'] },
])('groups "$items" into rows of $columns', ({ items, columns, rows }) => {
  const grouped = GridRow.groupByRows([...items], columns, (item) =>
    item === item.toUpperCase() ? 2 : 1,
  );
  expect(grouped.map((row) => row.join(''))).toEqual(rows);
});

it('keeps the request status of the list, on which skeletons, paging and refreshing depend', () => {
  const stories = setStatus(['a', 'b', 'c'], createStatus({ links: { next: '/page/2' } }));
  expect(getStatus(GridRow.groupByRows(stories, 2))).toMatchObject({ links: { next: '/page/2' } });
});
