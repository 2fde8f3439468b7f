import { hasText } from './hasText';

test.each([
  ['Mon to Fri, 9 to 5', true],
  ['<p>9 to <b>5</b></p>', true],
  ['  ', false],
  ['<p>&nbsp;<br>\u200B</p>', false],
  [null, false],
  [{ mon: '9 to 5' }, false],
])('whether there is something to read in %j', (given, expected) => {
  expect(hasText(given)).toBe(expected);
});
