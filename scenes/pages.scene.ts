import { openForm } from './support/pageForms';
import { inPage } from './support/page';
import { inBrowser, test } from './support/test';

test(
  'the home page lies under a clear header that turns solid, and can be shared',
  inBrowser,
  async ({ app, page }) => {
    await app.open();
    await app.sees('NUVELLE');
    await app.picture('home under a clear header');
    await app.tap(/^Share$/);
    await app.sees(/wonderful companion/);
    await app.picture('the app is shared');
    await page.keyboard.press('Escape');
    await page.mouse.move(180, 400);
    await page.mouse.wheel(0, 600);
    await page.getByRole('heading', { name: 'Nuvelle' }).waitFor();
    await app.picture('home scrolled');
  },
);

test('a link on the home page opens its screen, and closing that leads back', async ({ app }) => {
  await app.open();
  await app.tap('your baby');
  await app.sees('First trimester');
  await app.picture('where a link of the home page leads');
  await app.press('Close');
  await app.sees('Here for you, from the first weeks on');
});

test('a page leads on to its children, and back', async ({ app }) => {
  await app.open();
  await app.tab(/pregnant/);
  await app.sees('Week by week');
  await app.picture('a page with its children');
  await app.tap('the unborn child');
  await app.sees('First trimester');
  await app.back();
  await app.sees('Week by week');
});

test(
  'a page that could not be loaded has its header and is loaded when trying again succeeds',
  inBrowser,
  async ({ app, page }) => {
    app.expectError(/Failed to load resource/);
    await openForm(app, 'my list');
    await app.behave('failing', 'cms');
    await app.tab(/forms/);
    await page.getByText('clear header, no picture', { exact: true }).click();
    await app.sees('Unexpected error occurred.');
    await app.picture('a page that could not be loaded');
    await app.behave('normal');
    await app.tap('TRY AGAIN');
    await app.sees('NO PICTURE');
    await app.back();
    await app.sees('children only');
  },
);

test(
  'links in a text open in the app, and phone numbers are called',
  inBrowser,
  async ({ app, page }) => {
    await openForm(app, 'clear header, no picture');
    await app.tap('page');
    await inPage(page, 'How can we help?').waitFor();
    await app.picture('a link in the in-app browser');
    await app.tap('Close');
    await app.tap('call');
    await app.handedOver('opened', /tel:112/);
  },
);
