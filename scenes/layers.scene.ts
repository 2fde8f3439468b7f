import assert from 'node:assert/strict';
import type { Locator, Page } from '@playwright/test';
import type { App } from './support/app';
import { inBrowser, test } from './support/test';

const openWall = async (app: App) => {
  await app.open();
  await app.tap('community');
  await app.sees(/third feed/);
};

/** Everything that opens over a screen: how to get there, and the button that opens it. */
const layers: readonly (readonly [string, (app: App) => Promise<void>, string | RegExp])[] = [
  ['the menu of a post', openWall, /^More/],
  ['the picture of a post', openWall, /^Picture/],
  [
    'the picker of moving pictures',
    async (app) => {
      await openWall(app);
      await app.go(/third feed/, 'Add a picture or a video');
    },
    'GIF',
  ],
  [
    'the player of sounds',
    async (app) => {
      await app.open();
      await app.go('more', 'watch & listen', /^calm sounds/, 'Play all episodes');
    },
    /^Open the player/,
  ],
  [
    'a choice out of several',
    async (app) => {
      await app.open();
      await app.go('more', /^me$/, 'my profile');
      await app.logIn('ida', 'nightshift');
      await app.go('more', 'messages', 'send a message', 'Create new push notification');
    },
    'App',
  ],
];

const pointers: Readonly<Record<string, (target: Locator, options?: object) => Promise<void>>> = {
  'a mouse': (target, options) => target.click(options),
  'a finger': (target, options) => target.tap(options),
};

const getText = (page: Page) => page.locator('#root').innerText();

for (const [name, goThere, opener] of layers) {
  for (const [pointer, press] of Object.entries(pointers)) {
    test(
      `${name}, with ${pointer}: no press goes through it, and it gives way to a message that is followed`,
      inBrowser,
      async ({ app, page }) => {
        const button = (label: string | RegExp) =>
          page.getByRole('button', { name: label }).filter({ visible: true }).first();

        await goThere(app);
        await button(opener).waitFor();
        await app.settles();
        const below = await getText(page);
        await press(button(opener));
        await app.settles();

        // Presses beside the buttons, such as on the handle of a sheet.
        const layer = page.locator('dialog[open]');
        await press(layer.locator('> *').last(), { position: { x: 187, y: 12 } });
        await app.settles();
        assert.ok(await layer.isVisible());
        assert.equal(await getText(page), below);

        await app.push('received', {
          type: 'mavlin.application.EXECUTE_SHORTCUT',
          shortcutId: '6894b5f0a2c7e91d3f60b811',
        });
        await press(button('View'));
        await app.sees('quiet films');
        await layer.waitFor({ state: 'detached' });
        await press(button('Close'));
        await press(page.getByRole('tab', { name: 'home' }));
        await page.getByRole('tab', { name: 'home', selected: true }).waitFor();
      },
    );
  }
}
