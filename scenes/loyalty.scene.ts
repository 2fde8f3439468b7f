import type { Page } from '@playwright/test';
import type { App } from './support/app';
import { cameraSees } from './support/page';
import { inBrowser, test } from './support/test';

async function openOffer(app: App, title: RegExp): Promise<void> {
  await app.open();
  await app.go('more', /^offers$/, title);
}

async function logOut(app: App, page: Page): Promise<void> {
  await app.open();
  await app.go('more', /^me$/);
  const restarted = page.waitForEvent('load');
  await app.tap('log out');
  await restarted;
}

test(
  'a cashier gives points with her PIN on the phone of a customer, and by scanning it with her own',
  inBrowser,
  async ({ app, page }) => {
    // Expected errors: she has no card yet, is no cashier, and enters a wrong PIN.
    app.expectError(/settings|cards|cashiers|verify/);
    await openOffer(app, /^partner shops$/);
    await app.logIn();
    await app.tap('The Small Hours');
    await app.sees('13');
    await app.picture('a partner shop');
    await app.tap('COLLECT');
    await app.sees('Show this screen to the Cashier.');
    const phone = `data:image/png;base64,${(await page.screenshot()).toString('base64')}`;
    await app.tap('USE PIN INSTEAD');
    await app.write('Enter your PIN', '1234');
    await app.tap('CONTINUE');
    await app.sees('Wrong PIN');
    await app.tap('TRY AGAIN');
    await app.write('Enter your PIN', '2468');
    await app.tap('CONTINUE');
    await app.write('Receipt sum', '52,50');
    await app.picture('points are given');
    await app.tapTwice(/^CONFIRM$/);
    await app.sees("You've earned 5 points");
    await app.picture('points earned');
    await app.tap('CONFIRM');
    await app.sees('18');

    await logOut(app, page);
    await cameraSees(page, phone);
    await openOffer(app, /^my card$/);
    await app.logIn('ida', 'nightshift');
    await app.go('Customer made a purchase', 'Customer visited this store', 'CONFIRM');
    await app.sees("You've earned 1 point");
    await app.goBack();
    await app.sees('START SCANNER');

    await logOut(app, page);
    await openOffer(app, /^my card$/);
    await app.logIn();
    await app.sees('38');
    await app.picture('a loyalty card');
  },
);

test(
  'points whose response got lost are booked once, though the cashier starts the app anew and scans the customer again',
  inBrowser,
  async ({ app, page }) => {
    app.expectError(/settings|cards|cashiers|Failed to load resource/);
    await openOffer(app, /^my card$/);
    await app.logIn();
    await app.sees('32');
    await cameraSees(page, `data:image/png;base64,${(await page.screenshot()).toString('base64')}`);

    await logOut(app, page);
    await openOffer(app, /^my card$/);
    await app.logIn('ida', 'nightshift');
    await app.write('Receipt sum', '525');
    await app.behave('losing', 'loyalty');
    await app.tap('CONFIRM');
    await app.tap('OK');
    await app.sees(/Press CONFIRM again/);
    await app.picture('points without a response');

    await app.behave('normal', 'loyalty');
    await openOffer(app, /^my card$/);
    await app.write('Receipt sum', '525');
    await app.tap('CONFIRM');
    await app.tap('STILL THE SAME');
    await app.sees('Your bill was $525');
    await app.sees("You've earned 52 points");
  },
);

test('the last stamp fills a card, which then buys its reward', async ({ app }) => {
  app.expectError(/settings|cashiers/);
  await openOffer(app, /^stamp cards$/);
  await app.logIn();
  await app.sees('THE TENTH COFFEE');
  await app.picture('stamp cards');
  await app.go('THE TENTH COFFEE', 'STAMP CARD', 'USE PIN INSTEAD');
  await app.write('Enter your PIN', '2468');
  await app.tap('CONTINUE');
  await app.tick(/^10$/);
  await app.tap('DONE');
  await app.tap('REDEEM LATER');
  await app.sees('Your card was stamped 7 times');
  await app.go('CONTINUE', 'REDEEM', 'USE PIN INSTEAD');
  await app.write('Enter your PIN', '2468');
  await app.tap('CONTINUE');
  await app.sees('You have redeemed your reward');
  await app.tap('CONTINUE');
  await app.sees('STAMP CARD');
});

test(
  'a cashier who turns back while her PIN is checked allows nothing, and who leaves while a card is stamped still hears of it',
  inBrowser,
  async ({ app, page }) => {
    app.expectError(/settings|cashiers/);
    await openOffer(app, /^stamp cards$/);
    await app.logIn();

    const typePin = async () => {
      await app.tap('USE PIN INSTEAD');
      await app.write('Enter your PIN', '2468');
      await app.tap('CONTINUE');
    };

    const whileWaiting = async (path: RegExp, act: () => Promise<unknown>) => {
      await app.behave('late', 'loyalty');

      const response = page.waitForResponse(path);
      await act();
      await app.goBack();
      await response;

      await app.behave('normal', 'loyalty');
    };

    await app.tap('FIVE SWIMS');
    await app.tap('STAMP CARD');
    await whileWaiting(/verify/, typePin);
    await app.settles();
    await app.sees('USE PIN INSTEAD');
    await typePin();
    await page.getByRole('checkbox', { name: '5' }).click();

    await whileWaiting(/transactions/, async () => {
      await app.tap('DONE');
      for (let step = 0; step < 3; step++) await app.goBack();
    });

    await app.tap('REDEEM LATER');
    await app.tap('CONTINUE');
    await app.sees('FIVE SWIMS');
  },
);
