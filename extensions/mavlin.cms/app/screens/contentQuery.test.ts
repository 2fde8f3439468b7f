import { contentQuery } from './contentQuery';

const plain = { 'filter[categories]': '7', 'filter[channels]': undefined, query: '' };

test.each([
  ['no order', {}, undefined, {}],
  [
    'in the order of the editor',
    { sortField: 'manual', sortOrder: 'ascending' },
    undefined,
    { sort: 'manual' },
  ],
  ['descending', { sortField: 'name' }, undefined, { sort: '-name' }],
  [
    'by distance',
    { sortField: 'location', sortOrder: 'ascending' },
    { latitude: 59.3, longitude: 18 },
    { sort: 'location', latitude: 59.3, longitude: 18 },
  ],
  ['by distance, without a position', { sortField: 'location' }, undefined, { sort: 'name' }],
  [
    'by distance, with half a position',
    { sortField: 'location' },
    { latitude: 0, longitude: 18 },
    { sort: 'name' },
  ],
])('%s', (_name, order, position, expected) => {
  expect(contentQuery({ category: { id: '7' }, ...order }, { position })).toEqual({
    ...plain,
    ...expected,
  });
});
