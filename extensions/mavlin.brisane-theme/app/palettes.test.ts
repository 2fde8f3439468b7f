import { luminance, mergeStyles, resolveVariable, variableResolver } from '@mavlin/theme';
import { makeVariables } from '@mavlin/ui';
import { getTheme } from './getTheme';
import { palettes } from './palettes';

const contrast = (a: string, b: string): number => {
  const [dark, light] = [luminance(a), luminance(b)].sort((x, y) => x - y) as [number, number];
  return (light + 0.05) / (dark + 0.05);
};

// What is written, and the grounds on which the app writes it.
const PAIRS = [
  ['text.color', 'paperColor', 'backgroundColor', 'navBarBackground'],
  ['caption.color', 'paperColor', 'backgroundColor', 'searchInputBackgroundColor'],
  ['primaryButtonText.color', 'paperColor', 'primaryButtonBackgroundColor'],
  ['buttonText.color', 'buttonBackgroundColor'],
  ['secondaryButtonTextColor', 'secondaryButtonBackgroundColor'],
  ['links.color', 'paperColor'],
  ['errorText.color', 'paperColor', 'backgroundColor'],
  ['mainNavItemColor', 'mainNavBackground'],
  ['mainNavSelectedItemColor', 'mainNavBackground'],
  ['featuredNavBarTitleColor', 'featuredColor'],
];

test.each(Object.entries(palettes))('%s can be read everywhere', (_name, palette) => {
  variableResolver.setVariables(makeVariables(palette));
  const weak = PAIRS.flatMap(([ink, ...grounds]) => grounds.map((ground) => [ink, ground, contrast(resolveVariable(ink!)!, resolveVariable(ground)!)] as const))
    .filter(([, , ratio]) => ratio < 4.5);
  expect(weak).toEqual([]);
});

test('the sheet joins the rules of the kit and of the extensions, and is the same each time', () => {
  variableResolver.setVariables({ ...makeVariables(palettes.Brisane), sizes: { window: { width: 375, height: 812 } } });
  const first = getTheme();
  const copy = mergeStyles({}, first);
  expect(first).toMatchObject({
    'mavlin.ui.EmptyStateView': { 'mavlin.ui.View': { 'mavlin.ui.View': { '.icon-placeholder': { width: 62 } } } },
    'mavlin.layouts.FullGridRowItemView': { imageContainer: { width: 359 } },
  });
  expect(JSON.stringify(getTheme())).toBe(JSON.stringify(first));
  expect(first).toEqual(copy);
});
