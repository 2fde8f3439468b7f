import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { inBrowser, test } from './support/test';

/** The dot beside a message that she has not read. */
const unread = (page: Page, title: RegExp) =>
  page.getByRole('button', { name: title }).filter({ visible: true }).getByLabel('Unread');

test(
  'a message of the inbox leads on, and stays read after a reload',
  inBrowser,
  async ({ app, page }) => {
    await app.open();
    await app.go('more', 'messages', 'inbox');
    await unread(page, /Six wet nappies/).waitFor();
    await app.picture('inbox');
    await app.tap('Six wet nappies');
    await app.sees(/six heavy nappies/);
    await app.picture('a message');
    await app.tap('VIEW');
    await app.sees('THE FIRST WEEKS 🌙');
    await app.restart();
    await app.go('more', 'messages', 'inbox');
    await app.sees('Six wet nappies');
    await expect(unread(page, /Six wet nappies/)).toHaveCount(0);
    await unread(page, /Good that you are here/).waitFor();
  },
);

test('what a midwife writes to everybody arrives in the open app, and waits in the inbox', async ({
  app,
}) => {
  app.expectError(/Failed to load resource/);
  await app.open();
  await app.go('more', /^me$/, 'my profile');
  await app.logIn('ida', 'nightshift');
  await app.go('more', 'messages', 'send a message', 'Create new push notification');
  await app.go(/^App$/, /^Screen$/);
  await app.write('Title', 'Snow');
  await app.write('Message', 'Stay in, it is slippery.');
  await app.tap('Create new push notification');
  await app.sees('Message received');
  await app.picture('a message has come');
  await app.tap('Dismiss');
  await app.sees('Stay in, it is slippery.');
  await app.goBack();
  await app.tap('inbox');
  await app.sees('Snow');
});

test('a message that leads to a folder opens what lies in it, too', async ({ app }) => {
  await app.open();
  // A screen of that folder is already open in a tab.
  await app.go('more', 'watch & listen', 'calm sounds');
  await app.sees('One calm minute');
  await app.tab('home');
  await app.push('opened', {
    type: 'mavlin.application.EXECUTE_SHORTCUT',
    shortcutId: '6894b5f0a2c7e91d3f60b811',
  });
  await app.sees('calm sounds');
  await app.settles();
  await app.go('calm sounds', 'One calm minute');
  await app.sees('Breathe in while the tone rises');
  await app.goBack();
  await app.sees('For the next contraction');
  await app.goBack();
  await app.sees('quiet films');
});

test('she is reminded when she wants, also after a restart', inBrowser, async ({ app, page }) => {
  await app.open();
  await app.go('more', 'messages', 'reminders', 'Set a time of reminder');
  await app.sees('only reminded while this page is open');
  await app.write('Reminder 1', '21:30');
  await app.picture('a time to be reminded');
  await app.back();
  await app.tap('Keep editing');
  await app.tapTwice('CONFIRM');
  await app.sees('Remind me to use the app');
  await app.restart();
  await app.go('more', 'messages', 'reminders', 'Set a time of reminder');
  assert.equal(await page.getByLabel('Reminder 1').inputValue(), '21:30');
});
