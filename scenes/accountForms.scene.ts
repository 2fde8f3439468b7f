import assert from 'node:assert/strict';
import type { Page } from '@playwright/test';
import type { App } from './support/app';
import { inPage } from './support/page';
import { inBrowser, test } from './support/test';

const openLogin = async (app: App) => {
  await app.open('/?configuration=accounts');
  await app.tap('members');
  await app.sees('Not a member?');
};

/** Fills one field after the other with the keyboard. Enter moves to the next one. */
async function type(app: App, page: Page, firstField: string, ...texts: string[]): Promise<void> {
  await app.tap(firstField);
  for (const text of texts) {
    await page.keyboard.type(text);
    await page.keyboard.press('Enter');
  }
}

const focused = (page: Page) =>
  page.evaluate(() => document.activeElement?.getAttribute('aria-label'));

/** From now on every third response gets lost, although the service has handled the request. */
const loseResponses = (page: Page) =>
  page.evaluate(() => {
    const originalFetch = window.fetch;
    let count = 2;

    window.fetch = async (...request) => {
      count += 1;
      const isLost = count % 3 === 0;
      const response = await originalFetch(...request);
      if (isLost) throw new TypeError('Failed to fetch');
      return response;
    };
  });

/** Cuts the connection to the accounts service as soon as she is registered. */
const loseNetworkOnceRegistered = (page: Page) =>
  page.evaluate(() => {
    const originalFetch = window.fetch;

    window.fetch = async (...request) => {
      const response = await originalFetch(...request);
      if (response.url.endsWith('/users')) {
        window.sample!.behave('refusing', 'auth');
        window.fetch = originalFetch;
      }

      return response;
    };
  });

test(
  'on a network that loses every third response she registers, logs in and deletes her account, each at the first try',
  inBrowser,
  async ({ app, page }) => {
    app.expectError(/Failed to load resource/);
    await openLogin(app);
    await app.tap('Create new account');
    await app.tap(/I allow this app/);
    await app.settles();
    await loseResponses(page);
    await type(app, page, 'Email', 'mia@example.com', 'mia', '123456');
    await app.sees('Signed in: mia');

    await app.tap('log out');
    await app.sees('Signed in: nobody');
    await app.tap('members');
    await app.settles();
    await loseResponses(page);
    await type(app, page, 'Username or Email', 'mia', '123456');
    await app.sees('Signed in: mia');

    await app.tap('Leave for good');
    await app.write('Type here...', 'DELETE');
    await page.getByRole('button', { name: 'Delete account' }).click();
    await app.sees('Signed in: nobody');
  },
);

test(
  'who has registered when the network goes away is signed in by the same button, and writes nothing again',
  inBrowser,
  async ({ app, page }) => {
    app.expectError(/Failed to load resource/);
    await openLogin(app);
    await app.tap('Create new account');
    await app.tap(/I allow this app/);
    await app.settles();
    await loseNetworkOnceRegistered(page);
    await type(app, page, 'Email', 'mia@example.com', 'mia', '123456');
    await app.sees('Login failed');
    await app.tap('OK');
    await app.behave('normal');
    await app.tap('Create Account');
    await app.sees('Signed in: mia');
  },
);

test(
  'each fault in a form is said next to its field, and the first field is ready to be mended',
  inBrowser,
  async ({ app, page }) => {
    await openLogin(app);
    await app.tap('Log In');
    await app.sees('Username/email should not be empty');
    await app.sees('Password should not be empty');
    await app.picture('login, empty');
    await app.tap('Create new account');
    await type(app, page, 'Email', 'mia@example.com ', 'Mia', '12345');
    for (const fault of [
      /^Username has to have/,
      'Password has to be at least 6 characters long.',
      /^You need to agree/,
    ]) {
      await app.sees(fault);
    }

    assert.equal(await page.getByText('Make sure your email format is').count(), 0);
    assert.equal(await focused(page), 'Username');
    await app.picture('registration, faults');
  },
);

test('who registers can read what she agrees to', inBrowser, async ({ app, page }) => {
  await openLogin(app);
  await app.tap('Create new account');
  for (const [link, sentence] of [
    ['Terms of Service', /nothing can be bought/],
    ['Privacy policy', /kept in this browser alone/],
  ] as const) {
    await app.tap(link);
    await inPage(page, sentence).waitFor();
    await app.picture(link);
    await app.goBack();
  }
});

test(
  'who has forgotten that she has an account gets a new password by mail, and logs in with it',
  inBrowser,
  async ({ app, page }) => {
    app.expectError(/Failed to load resource/);
    await openLogin(app);
    await app.tap('Create new account');
    await app.tap(/I allow this app/);
    await type(app, page, 'Email', 'anna@example.com', 'anna_lind', 'lullaby');
    await app.sees('This email address is already registered.');
    await app.picture('registration, taken');
    await app.tap('Recover password?');
    await app.tap('Send Email');
    const mail = page.getByText(/^Your code for a new password is/);
    const [code = ''] = /\d+/.exec(await mail.innerText()) ?? [];
    await app.tap('OK');
    await app.sees('anna@example.com');
    await type(app, page, 'Verification code', code, 'lullaby', 'lullabi');
    await app.sees('Passwords must match');
    await app.picture('new password, not repeated');
    await app.write('Repeat new password', 'lullaby');
    await app.tap('Confirm');
    await app.sees(/^Password was successfully changed/);
    await app.tap('OK');
    await type(app, page, 'Username or Email', 'Anna@Example.com ', 'lullaby');
    await app.sees('Signed in: anna');
  },
);

test(
  'an account is deleted by her who writes that she means it, and nobody can log in to it again',
  inBrowser,
  async ({ app, page }) => {
    app.expectError(/Failed to load resource/);
    await openLogin(app);
    await type(app, page, 'Username or Email', 'anna', 'sleepwell');
    await app.tap('Leave for good');
    const button = page.getByRole('button', { name: 'Delete account' });
    await app.write('Type here...', 'delete it');
    assert(await button.isDisabled());
    await app.write('Type here...', 'DELETE');
    // A browser reloads the page if the only field of a form doesn't handle this key.
    await page.keyboard.press('Enter');
    await app.picture('account, about to be deleted');
    await button.click();
    await app.sees('Your account is deleted.');
    await app.sees('Signed in: nobody');
    await app.tap('members');
    await type(app, page, 'Username or Email', 'anna', 'sleepwell');
    await app.sees(/^Wrong username/);
  },
);
