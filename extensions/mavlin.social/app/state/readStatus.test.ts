import { readStatus } from './readStatus';

test('a name of blanks counts as none, so that a comment shows the username of its author', () => {
  const status = readStatus({ id: 1, user: { name: '  ', screen_name: 'mia' } });
  expect(status?.user).toMatchObject({ name: '', screen_name: 'mia' });
});
