import { stateRestored } from '@mavlin/core';
import { applyToAll } from '@mavlin/reducers';
import { cmsCollection } from './cmsCollection';
import { listKey } from './listKey';

test('saved lists are restored at the next start, except for search results', () => {
  const category = { id: '7' };
  const whole = listKey({ category, sortField: 'name' }, 4566);
  const found = listKey({ category, sortField: 'name', searchText: 'sleep' }, 4566);
  const restored = cmsCollection('articles')(
    { '7': ['1'], [whole]: ['1', '2'], [found]: ['2'] },
    applyToAll(stateRestored({})),
  );
  expect(restored).toEqual({ '7': ['1'], [whole]: ['1', '2'] });
});
