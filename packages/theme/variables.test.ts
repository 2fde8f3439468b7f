import {
  changeColorAlpha,
  createScopedResolver,
  inverseColorBrightnessForAmount,
  resolveVariable,
  variableResolver,
} from '.';

test("variables are read by dotted names; an extension's own value comes before the common one", () => {
  const resolve = createScopedResolver('mavlin.navigation');
  variableResolver.setVariables({
    text: { color: 'black' },
    line: 'grey',
    'mavlin.navigation': { line: 'red', text: { color: '' } },
  });
  expect([
    resolveVariable('text.color'),
    resolveVariable('text.size'),
    resolveVariable('line.color'),
    resolveVariable('constructor'),
  ]).toEqual(['black', undefined, undefined, undefined]);
  expect([
    resolve('line'),
    resolve('text.color'),
    resolve('mavlin.cms', 'line'),
    createScopedResolver('mavlin.cms')('mavlin.navigation', 'line'),
  ]).toEqual(['red', '', 'grey', 'red']);
});

test.each([
  [changeColorAlpha('#a30', 0.5), 'rgba(170, 51, 0, 0.5)'],
  [changeColorAlpha('gray', 0.1), 'rgba(128, 128, 128, 0.1)'],
  [changeColorAlpha('rgba(1, 2, 3, 0.9)', 0), 'rgba(1, 2, 3, 0)'],
  [changeColorAlpha('no colour', 0.5), 'no colour'],
  [changeColorAlpha(undefined, 0.5), undefined],
  [inverseColorBrightnessForAmount('#ffffff', 10), 'rgba(230, 230, 230, 1)'],
  [inverseColorBrightnessForAmount('#000000', 10), 'rgba(26, 26, 26, 1)'],
  [inverseColorBrightnessForAmount(undefined, 10), undefined],
])('a colour is changed: %s', (given, expected) => expect(given).toBe(expected));
