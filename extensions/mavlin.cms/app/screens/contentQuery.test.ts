import { contentQuery } from './contentQuery';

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
    { latitude: 59.3, longitude: 18 },
    { sort: 'location', latitude: 59.3, longitude: 18 },
  ],
  ['near to what is not known', { sortField: 'location' }, undefined, { sort: 'name' }],
  [
    'near to a phone that knows half',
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
