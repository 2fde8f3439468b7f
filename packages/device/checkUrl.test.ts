import { checkUrl } from './checkUrl';

it.each([
  'https://nuvelle.example/a?b=c#d',
  'HTTP://nuvelle.example',
  'mailto:help@nuvelle.example',
  'tel:112',
  'sms:112',
  'geo:59.3,18.1?q=Home',
  'maps:?q=Home',
  'app-settings:',
])('opens %s', (url) => {
  expect(checkUrl(` ${url} `)).toBe(url);
});

it.each([
  ['tel:+46 8 123 45', 'tel:+46812345'],
  ['sms:1 12?body=I am here', 'sms:112?body=I%20am%20here'],
  ['mailto:help@nuvelle.example?subject=My baby', 'mailto:help@nuvelle.example?subject=My%20baby'],
])('leaves no blank in %s', (url, opened) => {
  expect(checkUrl(url)).toBe(opened);
});

it.each([
  'javascript:alert(1)',
  'JavaScript:alert(1)',
  'java\nscript:alert(1)',
  '\u0001javascript:alert(1)',
  'file:///etc/passwd',
  'content://contacts',
  'data:text/html,<script>',
  'intent://x#Intent;end',
  '//nuvelle.example',
  'nuvelle.example',
  '',
])('refuses %j', (url) => {
  expect(() => checkUrl(url)).toThrow("can't be opened");
});
