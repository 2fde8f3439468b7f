import { checkAccount, isEmail } from './validation';

test.each([
  ['abc', true],
  ['a_1', true],
  ['ab', false],
  ['Abc', false],
  ['1abc', false],
  ['a.b', false],
  ['a-b', false],
  [`a${'1'.repeat(63)}`, true],
  [`a${'1'.repeat(64)}`, false],
])('the username "%s" is fine: %s', (username, isFine) => {
  expect(checkAccount({ email: 'mia@example.com', username, password: '  a b ' })).toEqual({
    email: false,
    username: !isFine && 'SIGNUP_USERNAME_INVALID',
    password: false,
  });
});

test.each([
  ['mia@example.com', true],
  ['mia.holm+baby@post.example.co.uk', true],
  ['mia', false],
  ['mia@example', false],
  ['mia@example.', false],
  ['mia@@example.com', false],
  ['mia holm@example.com', false],
  ['@example.com', false],
])('"%s" is an e-mail address: %s', (text, isAddress) => {
  expect(isEmail(text)).toBe(isAddress);
});
