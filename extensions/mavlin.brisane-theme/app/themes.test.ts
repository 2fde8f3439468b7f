import {
  applyVariants,
  contrast,
  mixColors,
  resolveRule,
  resolveVariable,
  variableResolver,
  type Style,
} from '@mavlin/theme';
import { makeVariables } from '@mavlin/ui';
import { getTheme } from './getTheme';
import { palettes } from './palettes';

// What is written, and the grounds on which the app writes it.
const PAIRS = [
  ['text.color', 'paperColor', 'backgroundColor'],
  ['navBarText.color', 'navBarBackground'],
  ['navBarIconsColor', 'navBarBackground'],
  ['playerBannerMetadataTextColor', 'playerBannerBackgroundColor'],
  ['tabbarItemText.color', 'mainNavBackground'],
  ['drawerItemText.color', 'mainNavBackground'],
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

// Buttons and notes stand on a breath of their own colour.
const SOFT = ['featuredColor', 'errorText.color'];

/** An owner who colours the header alone. */
const withHeader = (nav: string) => [`a header in ${nav}`, { ...palettes.Brisane, nav }] as const;

test.each([
  ...Object.entries(palettes),
  ...['#14532d', '#d9f2e3', '#2e8b57', '#f2a65a'].map(withHeader),
])('%s can be read everywhere', (_name, palette) => {
  variableResolver.setVariables(makeVariables(palette));
  const color = (name: string) => resolveVariable(name)!;
  const pairs = [
    ...PAIRS.flatMap(([ink, ...grounds]) =>
      grounds.map((ground) => [ink!, ground, color(ground)] as const),
    ),
    ...SOFT.flatMap((ink) =>
      ['paperColor', 'backgroundColor'].map(
        (ground) =>
          [ink, `itself on ${ground}`, mixColors(color(ground), color(ink), 0.1)] as const,
      ),
    ),
  ];
  expect(pairs.filter(([ink, , ground]) => contrast(color(ink), ground) < 4.5)).toEqual([]);
  // A field must be found, its edge need not be read.
  expect(contrast(color('inputBorderColor'), color('paperColor'))).toBeGreaterThan(3);
});

/** What a picture of that colour looks like below a translucent one. */
const below = (veil: string, picture: string): string =>
  mixColors(picture, veil, Number(/([\d.]+)\)$/.exec(veil)![1]));

test.each(Object.entries(palettes))('%s: a button is seen on any picture', (_name, palette) => {
  variableResolver.setVariables(makeVariables(palette));
  const onPictures = resolveRule(getTheme(), 'mavlin.ui.ImageBackground');
  const button = applyVariants(onPictures['mavlin.ui.Button'] as Style, ['clear']);
  const { color, backgroundColor } = button['mavlin.ui.Icon'] as Record<string, string>;
  const contrasts = ['#ffffff', '#000000'].map((picture) =>
    contrast(color!, below(backgroundColor!, picture)),
  );
  expect(Math.min(...contrasts)).toBeGreaterThan(3);
});

test.each(Object.entries(palettes))('%s: texts are read on any picture', (_name, palette) => {
  variableResolver.setVariables(makeVariables(palette));
  const onPictures = resolveRule(getTheme(), 'mavlin.ui.ImageBackground');
  const texts = applyVariants(onPictures['mavlin.ui.Tile'] as Style, ['text-centric']);
  const { color } = onPictures['mavlin.ui.Caption'] as Record<string, string>;
  const ground = below(texts['backgroundColor'] as string, '#ffffff');
  expect(contrast(color!, ground)).toBeGreaterThan(4.5);
});

test('the sheet joins the rules of the kit and of the extensions, and is the same each time', () => {
  variableResolver.setVariables({
    ...makeVariables(palettes.Brisane),
    sizes: { window: { width: 375, height: 812 } },
  });
  const first = getTheme();
  const text = JSON.stringify(first);
  expect(first).toMatchObject({
    'mavlin.ui.EmptyStateView': {
      'mavlin.ui.View': { 'mavlin.ui.View': { '.icon-placeholder': { width: 62 } } },
    },
    'mavlin.layouts.FullGridRowItemView': { imageContainer: { width: 359 } },
  });
  expect([getTheme(), first].map((sheet) => JSON.stringify(sheet))).toEqual([text, text]);
});

test('rules that are first asked for after another theme was chosen still have the colours of their own', () => {
  const [day, night] = [palettes.Brisane, palettes.BrisaneNoir].map((palette) => {
    variableResolver.setVariables(makeVariables(palette));
    return { sheet: getTheme(), color: resolveVariable('primaryButtonText.color') };
  });

  expect([day, night].map((theme) => theme!.sheet['orvik.nuvelle.ShareAppButton'])).toMatchObject(
    [day, night].map((theme) => ({ icon: { color: theme!.color } })),
  );
});
