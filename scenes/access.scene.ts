import axe from 'axe-core';
import type { Page } from '@playwright/test';
import type { App } from './support/app';
import { inBrowser, test } from './support/test';

const FINGER = 44;

const CONTROLS =
  ['button', 'link', 'radio', 'checkbox', 'switch', 'tab'].map((role) => `[role=${role}]`).join() +
  ', button, input, textarea';

// Header and tab bar need no landmark of their own.
const EVERYTHING: axe.RunOptions = { rules: { region: { enabled: false } } };
const CONTRAST: axe.RunOptions = { runOnly: ['color-contrast'] };

/**
 * Names, roles, contrast and order, as an automatic check sees them, and controls too small for a
 * finger.
 */
async function findFaults(page: Page, rules: axe.RunOptions): Promise<string[]> {
  await page.evaluate(axe.source);
  const { violations } = await page.evaluate(
    (options) => (window as unknown as { axe: typeof axe }).axe.run(options),
    rules,
  );
  const small = await page
    .locator(CONTROLS)
    .filter({ visible: true })
    .evaluateAll(
      (controls, finger) =>
        controls
          // A link in a text is as high as its line.
          .filter((control) => getComputedStyle(control).display !== 'inline')
          .map((control) => ({ html: control.outerHTML, box: control.getBoundingClientRect() }))
          .filter(({ box }) => Math.min(box.width, box.height) < finger)
          .map(({ html, box }) => `${box.width} by ${box.height}: ${html.slice(0, 200)}`),
      FINGER,
    );

  return [
    ...violations.flatMap(({ help, nodes }) =>
      nodes.map(({ html, any }) => `${help}: ${any[0]?.message ?? ''} ${html.slice(0, 200)}`),
    ),
    ...small,
  ];
}

type Path = readonly (string | RegExp | ((app: App, page: Page) => Promise<void>))[];

const logIn = (app: App) => {
  // The service tells her that she is no cashier.
  app.expectError(/cashiers/);
  return app.logIn();
};

const typePin = (app: App) => app.write('Enter your PIN', '2468');

/** Each of these leads on from where the one before has ended. */
const walks: Readonly<Record<string, readonly Path[]>> = {
  'what she comes for': [
    ['home'],
    ["I'm pregnant", 'the unborn child'],
    ['First trimester'],
    ['Second trimester'],
    ['THE HALFWAY SCAN'],
    ['Back', 'Back', 'my checklist'],
    ['more', /^me$/, 'language'],
  ],
  'what there is to choose from': [
    ['more', /^read$/, /^books$/],
    ['A SECOND HEARTBEAT'],
    ['more', /^read$/, /^experts$/],
    ['Amina Yusufsen'],
    ['more', 'watch & listen', /^videos$/],
    ['Breathe with the moon'],
    ['more', 'watch & listen', /^photos$/],
    ['Week 12: a kiwi'],
  ],
  'what the members write': [
    [/^community/],
    [/He has slept for two hours/],
    [/^Back$/, 'Share your thoughts...'],
    [
      (_app, page) => page.keyboard.type('@noo'),
      'Noor Rahman',
      'Cancel',
      'Save draft',
      'SETTINGS',
      logIn,
    ],
    ['more', /^me$/, /^members$/],
    ['Search user profiles', (app) => app.write('Search', 'noor'), 'Noor Rahman'],
    ['Close', /^Filters/],
  ],
  'what she says of herself': [['more', /^me$/, /^my profile$/], [logIn, 'Anna Lind'], ['Edit']],
  'what is written to her': [
    ['more', 'messages', 'inbox'],
    ['Six wet nappies'],
    ['Back', 'Back', 'topics'],
    ['Back', 'reminders'],
    ['Set a time of reminder'],
    ['Back', 'Set a daily notification messages settings'],
  ],
  'what is near her': [
    ['more', /^near me$/, /^events$/],
    ['Map'],
    ['List', 'Yoga for big bellies'],
    ['more', /^near me$/, /^places$/],
    ['HERON LANE BIRTH CENTRE'],
    ['more', /^about us$/],
  ],
  'what others publish': [
    ['more', /^read$/, "a father's blog"],
    ['The four o’clock shift'],
    ['more', 'watch & listen', 'midwife on air'],
    ['Latching on, in four steps', 'Play the video'],
    ['more', /^near me$/, 'in our town'],
    ['Map'],
    ['List', 'First aid for babies'],
    ['more', /^near me$/, 'lullaby concerts'],
  ],
  'what she listens to': [
    ['more', 'watch & listen', /^calm sounds/],
    ['One calm minute'],
    ['Back', 'Play all episodes', /^Open the player/],
    ['Queue'],
    ['Settings', 'Sleep timer', '5 minutes', 'Settings', 'Sleep timer'],
  ],
  'what is on offer': [
    ['more', /^offers$/, /^shop$/],
    ['Hospital bag, packed'],
    ['more', /^offers$/, /^deals$/],
    ['An antenatal class that costs nothing'],
    ['Back', 'My deals'],
  ],
  'what points buy': [
    ['more', /^offers$/, /^my card$/, logIn],
    ['Back', 'partner shops', 'The Small Hours'],
    ['COLLECT'],
    ['USE PIN INSTEAD', typePin, 'CONTINUE'],
    [(app) => app.write('Receipt sum', '20'), 'CONFIRM'],
    ['CONFIRM', 'Back', 'Back', /^rewards$/, 'A pot of tea'],
    ['Back', 'Back', 'stamp cards'],
    ['FIVE SWIMS', 'STAMP CARD', 'USE PIN INSTEAD', typePin, 'CONTINUE'],
  ],
};

// The themes differ in their colours only.
for (const [theme, rules] of Object.entries({ Sea: EVERYTHING, Night: CONTRAST, Rose: CONTRAST })) {
  for (const [what, paths] of Object.entries(walks)) {
    const howWell = rules === EVERYTHING ? 'read, named and touched' : 'read';

    test(`${what} can be ${howWell}: ${theme}`, inBrowser, async ({ app, page }) => {
      const faults: string[] = [];
      const go = async (path: Path) => {
        for (const entry of path) {
          await (typeof entry === 'function' ? entry(app, page) : app.tap(entry));
        }

        await page.getByRole('main').filter({ visible: true }).first().waitFor();
        await app.settles();
        faults.push(
          ...(await findFaults(page, rules)).map((fault) => `${path.join(' > ')}: ${fault}`),
        );
      };

      await app.open();
      await go(['more', /^me$/, 'look', theme]);
      await app.tap('Restart');
      await app.sees('Here for you, from the first weeks on');
      for (const path of paths) await go(path);
      if (faults.length) throw new Error(faults.join('\n'));
    });
  }
}
