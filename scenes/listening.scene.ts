import type { App } from './support/app';
import { findButtons } from './support/page';
import { inBrowser, test } from './support/test';

const listen = async (app: App) => {
  await app.open();
  await app.go('more', 'watch & listen', /^calm sounds/);
  await app.sees('One calm minute');
};

test(
  'a sound goes on over all screens, and stops by itself when it is asked to',
  inBrowser,
  async ({ app, page }) => {
    await listen(app);
    await app.press('Play all episodes');
    await app.tap('home');
    await app.press('Pause');
    await app.press('Play');
    await app.tap(/^Open the player/);
    await app.picture('the player');
    await app.press('Next');
    await page.getByText('For the next contraction').last().waitFor();
    await app.press('Forward 30 seconds');
    await app.sees(/^0:3\d$/);
    await app.press('Queue');
    await app.sees('2/8');
    await app.picture('the queue');
    await app.press('Settings');
    await app.tap('Sleep timer');
    await app.sees('5 minutes');
    // Escape closes the settings, and not the player.
    await page.keyboard.press('Escape');
    await app.sees('2/8');
    await app.press('Settings');
    await app.tap('Sleep timer');
    await page.getByText('5 minutes', { exact: true }).click();
    await app.press('Back');
    await app.press('Close');
    await page.getByText('5', { exact: true }).waitFor();
    await app.press('Close');
    await page.getByRole('button', { name: 'Open the player' }).waitFor({ state: 'detached' });
  },
);

test('rain lasts long enough to fall asleep by', inBrowser, async ({ app }) => {
  await listen(app);
  await app.tap('Rain on the roof');
  await app.press('Play');
  await app.tap(/^Open the player/);
  await app.sees(/^(58:\d\d|59:\d\d|1:00:\d\d)$/);
  await app.picture('an hour of rain');
});

test(
  'an episode that is kept on the device plays without a network, and a favourite is found again',
  inBrowser,
  async ({ app, page }) => {
    await listen(app);
    await findButtons(page, 'Download').first().click();
    await app.sees('Download complete');
    await findButtons(page, 'Favorite').first().click();
    await app.goBack();
    await app.tap('my sounds');
    await app.sees('One calm minute');
    await app.picture('favourite sounds');

    app.expectError(/ERR_FAILED/);
    await app.open('/?sample=proxy:refusing,media:refusing');
    await app.go('more', 'watch & listen', /^calm sounds/, 'OK', 'One calm minute');
    await app.press('Play');
    await app.sees('Pause');
  },
);

test('a message about an episode asks first, then opens it', async ({ app }) => {
  await app.open();
  await app.push(
    'received',
    {
      itemSchema: 'Podcast',
      itemId: 'sound-rain',
      shortcutId: '6894b5f0a2c7e91d3f60b812',
    },
    { title: 'New sound', text: 'Rain on the roof' },
  );
  await app.press('View');
  await app.sees('RAIN ON THE ROOF');
  await app.picture('an episode from a message');
});
