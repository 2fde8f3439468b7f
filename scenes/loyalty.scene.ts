import type { Scenes, Visit } from './visit';

async function openOffer(app: Visit, title: RegExp): Promise<void> {
  await app.open();
  await app.go('more', /^offers$/, title);
}

async function logOut(app: Visit): Promise<void> {
  await app.open();
  await app.go('more', /^me$/);
  const restarted = app.page.waitForEvent('load');
  await app.tap('log out');
  await restarted;
}

export const scenes: Scenes = {
  'a cashier gives points with her PIN on the phone of a customer, and by scanning it with her own':
    async (app) => {
      // Who has no card yet, is no cashier or guesses a PIN is told so by the service.
      app.expectError(/settings|cards|cashiers|verify/);
      await openOffer(app, /^partner shops$/);
      await app.logIn();
      await app.tap('The Small Hours');
      await app.sees('13');
      await app.picture('a partner shop');
      await app.tap('COLLECT');
      await app.sees('Show this screen to the Cashier.');
      const phone = `data:image/png;base64,${(await app.page.screenshot()).toString('base64')}`;
      await app.tap('USE PIN INSTEAD');
      await app.write('Enter your PIN', '1234');
      await app.tap('CONTINUE');
      await app.sees('Wrong PIN');
      await app.tap('TRY AGAIN');
      await app.write('Enter your PIN', '2468');
      await app.tap('CONTINUE');
      await app.write('Receipt sum', '52,50');
      await app.picture('points are given');
      await app.page.getByText('CONFIRM', { exact: true }).dblclick();
      await app.sees("You've earned 5 points");
      await app.picture('points earned');
      await app.tap('CONFIRM');
      await app.sees('18');

      await logOut(app);
      await app.cameraSees(phone);
      await openOffer(app, /^my card$/);
      await app.logIn('ida', 'nightshift');
      await app.go('Customer made a purchase', 'Customer visited this store', 'CONFIRM');
      await app.sees("You've earned 1 point");
      await app.page.goBack();
      await app.sees('START SCANNER');

      await logOut(app);
      await openOffer(app, /^my card$/);
      await app.logIn();
      await app.sees('38');
      await app.picture('a loyalty card');
    },

  'the last stamp fills a card, which then buys its reward': async (app) => {
    app.expectError(/settings|cashiers/);
    await openOffer(app, /^stamp cards$/);
    await app.logIn();
    await app.sees('THE TENTH COFFEE');
    await app.picture('stamp cards');
    await app.go('THE TENTH COFFEE', 'STAMP CARD', 'USE PIN INSTEAD');
    await app.write('Enter your PIN', '2468');
    await app.tap('CONTINUE');
    await app.page.getByRole('checkbox', { name: '10' }).click();
    await app.tap('DONE');
    await app.tap('REDEEM LATER');
    await app.sees('Your card was stamped 7 times');
    await app.go('CONTINUE', 'REDEEM', 'USE PIN INSTEAD');
    await app.write('Enter your PIN', '2468');
    await app.tap('CONTINUE');
    await app.sees('You have redeemed your reward');
    await app.tap('CONTINUE');
    await app.sees('STAMP CARD');
  },

  'a cashier who turns back while her PIN is checked allows nothing, and who leaves while a card is stamped still hears of it':
    async (app) => {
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

        const answered = app.page.waitForResponse(path);
        await act();
        await app.page.goBack();
        await answered;

        await app.behave('normal', 'loyalty');
      };

      await app.tap('FIVE SWIMS');
      await app.tap('STAMP CARD');
      await whileWaiting(/verify/, typePin);
      await app.page.waitForTimeout(500);
      await app.sees('USE PIN INSTEAD');
      await typePin();
      await app.page.getByRole('checkbox', { name: '5' }).click();

      await whileWaiting(/transactions/, async () => {
        await app.tap('DONE');
        for (let step = 0; step < 3; step++) await app.page.goBack();
      });

      await app.tap('REDEEM LATER');
      await app.tap('CONTINUE');
      await app.sees('FIVE SWIMS');
    },
};
