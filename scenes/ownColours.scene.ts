import { findLowContrast } from './support/findLowContrast';
import { follow, type Path } from './support/places';
import { inBrowser, test } from './support/test';

const DARK = '#22313c';
const BRIGHT = '#ffffff';

interface Look {
  /** Colours, by their names in `palettes.ts`. */
  palette?: object;
  variables?: object;
  paths: readonly Path[];
}

/** Changes that an owner may make to the colours, and the screens that show them. */
const looks: Readonly<Record<string, Look>> = {
  'dark folders': {
    variables: { subNavItemBackground: DARK, subNavItemColor: BRIGHT },
    paths: [['more'], [/^me$/]],
  },
  'a dark player': {
    variables: {
      playerModalBackgroundColor: DARK,
      playerModalCloseIconColor: BRIGHT,
      playerModalControlsColor: BRIGHT,
      playerModalMetadataTextColor: BRIGHT,
      playerModalSubtitleColor: BRIGHT,
      playerModalTitleColor: BRIGHT,
    },
    paths: [
      ['more', 'watch & listen', /calm sounds/, 'Slow waves', 'Play', /^Open the player/],
      ['Settings'],
      [/^Sleep timer/],
    ],
  },
  'a dark header': {
    palette: { nav: '#14532d' },
    paths: [
      [/^community/, 'SETTINGS', (app) => app.logIn()],
      ['more', /^me$/, /^members$/],
      ['Search user profiles', (app) => app.write('Search', 'noor'), 'Noor Rahman'],
      ['Close', /^Filters/],
    ],
  },
  'bright buttons': {
    variables: {
      buttonBackgroundColor: BRIGHT,
      buttonBorderColor: DARK,
      buttonText: { color: DARK },
    },
    paths: [
      ['more', 'messages', 'topics'],
      ['Back', 'reminders'],
      ['more', /^me$/, /^my profile$/],
      [(app) => app.logIn(), 'Anna Lind'],
      ['Edit'],
    ],
  },
};

for (const [name, { palette = {}, variables = {}, paths }] of Object.entries(looks)) {
  test(`${name}: texts and icons have enough contrast`, inBrowser, async ({ app, page }) => {
    const faults: string[] = [];
    app.expectError(/cashiers/);
    const [colours, values] = [palette, variables].map((own) =>
      encodeURIComponent(JSON.stringify(own)),
    );
    await app.open(`/?palette=${colours}&theme=${values}`);

    for (const path of paths) {
      await follow(app, path);
      await app.settles();
      await app.picture(String(path.at(-1)));
      faults.push(...(await findLowContrast(page)));
    }

    if (faults.length) throw new Error([...new Set(faults)].join('\n'));
  });
}
