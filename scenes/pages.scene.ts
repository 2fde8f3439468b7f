import { openForm } from './pageForms';
import type { Scenes } from './visit';

export const scenes: Scenes = {
  'the home page lies under a clear header that turns solid, and can be shared': async (app) => {
    await app.open();
    await app.sees('NUVELLE');
    await app.picture('home under a clear header');
    await app.tap(/^Share$/);
    await app.sees(/wonderful companion/);
    await app.picture('the app is shared');
    await app.page.keyboard.press('Escape');
    await app.page.mouse.move(180, 400);
    await app.page.mouse.wheel(0, 600);
    await app.page.waitForTimeout(300);
    await app.page.getByRole('heading', { name: 'Nuvelle' }).waitFor();
    await app.picture('home scrolled');
  },

  'a page leads on to its children, and back': async (app) => {
    await app.open();
    await app.tab(/pregnant/);
    await app.sees('Week by week');
    await app.picture('a page with its children');
    await app.page.getByText('the unborn child').click();
    await app.sees('First trimester');
    await app.back();
    await app.sees('Week by week');
  },

  'a page that could not be loaded has its header and is loaded when trying again succeeds': async (
    app,
  ) => {
    app.expectError(/Failed to load resource/);
    await openForm(app, 'my list');
    await app.behave('failing', 'cms');
    await app.tab(/forms/);
    await app.page.getByText('clear header, no picture', { exact: true }).click();
    await app.sees('Unexpected error occurred.');
    await app.picture('a page that could not be loaded');
    await app.behave('normal');
    await app.tap('TRY AGAIN');
    await app.sees('NO PICTURE');
    await app.back();
    await app.sees('children only');
  },

  'links of a text go where their kind belongs': async (app) => {
    await openForm(app, 'clear header, no picture');
    await app.tap('page');
    await app.inPage('How can we help?').waitFor();
    await app.picture('a link in the in-app browser');
    await app.tap('Close');
    await app.tap('call');
    await app.handedOver('opened', /tel:112/);
  },
};
