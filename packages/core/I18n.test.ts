import { I18n, type TextKey } from './I18n';

beforeEach(() => {
  Object.assign(I18n, {
    locale: 'sv',
    defaultLocale: 'en',
    fallbacks: true,
    translations: {
      en: {
        mavlin: {
          a: {
            title: 'News',
            empty: '',
            spent: '${{amount}} spent',
            group: { inner: 'Inner' },
            likes: { zero: '', one: '{{count}} like', other: '{{count}} likes' },
            comments: { one: '1 comment', other: '{{count}} comments' },
          },
        },
      },
      sv: {
        mavlin: {
          a: { title: 'Nyheter', comments: { one: '1 kommentar', other: '{{count}} kommentarer' } },
        },
      },
    },
  });
});

test('numbers are written as the language of the text writes them, and nothing else is changed', () => {
  I18n.translations = {
    ...I18n.translations,
    bn: { mavlin: { a: { left: '{{name}}: {{count}}' } } },
  };
  I18n.locale = 'bn';
  expect(I18n.t('mavlin.a.left' as TextKey, { count: 120, name: 'A4' })).toBe('A4: ১২০');
  expect(I18n.t('mavlin.a.likes' as TextKey, { count: 5 })).toBe('5 likes');
});

test('a key that no table holds does not compile, and is shown as it is', () => {
  // @ts-expect-error
  expect(I18n.t('mavlin.a.titel')).toBe('mavlin.a.titel');
});

test.each([
  ['the current language', 'mavlin.a.title', {}, 'Nyheter'],
  ['English where it lacks the key', 'mavlin.a.group.inner', {}, 'Inner'],
  [
    'the default text where both do',
    'mavlin.b.title',
    { defaultValue: 'Hi {{name}}', name: 'Ida' },
    'Hi Ida',
  ],
  ['an empty text, which counts as found', 'mavlin.a.empty', { defaultValue: 'x' }, ''],
  [
    'a value with characters that are special in a replacement',
    'mavlin.a.spent',
    { amount: '$&' },
    '$$& spent',
  ],
  ['a placeholder without value as it stands', 'mavlin.a.spent', {}, '${{amount}} spent'],
  ['the form for none', 'mavlin.a.likes', { count: 0 }, ''],
  ['the form for one', 'mavlin.a.likes', { count: 1 }, '1 like'],
  [
    'the form for many at none, without a form of its own',
    'mavlin.a.comments',
    { count: 0 },
    '0 kommentarer',
  ],
  ['the default text for a group of texts', 'mavlin.a.group', { defaultValue: 'x' }, 'x'],
  ['nothing inherited', 'mavlin.a.constructor', { defaultValue: 'x' }, 'x'],
])('gives %s', (_name, key, options, text) => {
  expect(I18n.t(key as TextKey, options)).toBe(text);
});
