import { contentQuery, isSameList } from './contentQuery';

const at = (latitude: number, longitude: number) => ({ coords: { latitude, longitude } });
const plain = { 'filter[categories]': '7', 'filter[channels]': undefined, query: '' };

test.each([
  ['no order', {}, undefined, {}],
  [
    'as the editor put them',
    { sortField: 'manual', sortOrder: 'ascending' },
    undefined,
    { sort: 'manual' },
  ],
  ['from the last', { sortField: 'name' }, undefined, { sort: '-name' }],
  [
    'the nearest first',
    { sortField: 'location', sortOrder: 'ascending' },
    at(59.3, 18),
    { sort: 'location', latitude: 59.3, longitude: 18 },
  ],
  ['near to what is not known', { sortField: 'location' }, null, { sort: 'name' }],
  ['near to a phone that knows half', { sortField: 'location' }, at(0, 18), { sort: 'name' }],
])('%s', (_name, order, position, expected) => {
  expect(contentQuery({ category: { id: '7' }, ...order }, { searchText: '', position })).toEqual({
    ...plain,
    ...expected,
  });
});

test.each([
  ['nothing was loaded', undefined, false],
  ['empty and missing mean the same', { 'filter[categories]': '7' }, true],
  ['another language', { ...plain, 'filter[channels]': 4565 }, false],
  ['another search', { ...plain, query: 'sleep' }, false],
  [
    'a few steps further',
    { ...plain, latitude: 59, longitude: 18, 'filter[endTime][gt]': '2026-01-05T13:30:00.000Z' },
    true,
  ],
])('the same list? %s: %s', (_name, loadedWith, same) => {
  expect(isSameList(loadedWith, plain)).toBe(same);
});
