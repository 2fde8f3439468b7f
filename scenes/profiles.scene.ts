import assert from 'node:assert/strict';
import type { App } from './support/app';
import { inBrowser, test } from './support/test';

const openProfile = async (app: App) => {
  await app.go('more', /^me$/, 'my profile');
};

test(
  'she changes her picture and what she says of herself; both are there after a restart',
  inBrowser,
  async ({ app, page }) => {
    app.expectError(/Failed to load resource/);
    await app.open();
    await openProfile(app);
    await app.logIn();
    await app.sees('Anna Lind');
    await app.picture('my profile');
    await app.go('Edit', 'Remove item', 'Yes');
    await app.tap('Select images to upload');
    await app.choosePicture('Choose from library');
    await app.write('Bio', 'Awake at three.');
    await app.picture('my profile, changed');
    await app.behave('failing', 'assets');
    await app.tap('Send form');
    await app.tap('OK');
    await app.behave('normal');
    await app.tap('Send form');
    await app.sees('MY PROFILE');
    await app.restart();
    await openProfile(app);
    await app.sees('Awake at three.');
    const portrait = page.locator('img[src*="/uploads/"]').filter({ visible: true });
    await portrait.waitFor();
    assert.equal(
      await portrait.evaluate((image: HTMLImageElement) =>
        image.decode().then(() => image.naturalWidth),
      ),
      500,
    );
  },
);

test('who leaves her profile with changes on it is asked first, and may stay', async ({ app }) => {
  await app.open();
  await openProfile(app);
  await app.logIn();
  await app.tap('Edit');
  await app.write('Bio', 'Awake at three.');
  await app.back();
  await app.sees('Discard changes?');
  await app.tap('Keep editing');
  await app.goBack();
  await app.sees('Discard changes?');
  await app.picture('asked before changes are lost');
  await app.tap('Discard');
  await app.sees('MY PROFILE');
  await app.tap('Edit');
  await app.back();
  await app.sees('MY PROFILE');
});

test('a message may lead to the profile form: it can be closed, and leads back when it is sent', async ({
  app,
}) => {
  const openForm = () =>
    app.push('opened', {
      type: 'mavlin.navigation.OPEN_MODAL',
      route: { screen: 'mavlin.user-profile.EditProfileScreen' },
    });

  await app.open();
  await openForm();
  await app.sees('EDIT PROFILE');
  await app.tap('Close');
  await openProfile(app);
  await app.logIn();
  await app.sees('Anna Lind');
  await openForm();
  await app.write('Bio', 'Awake at four.');
  await app.tap('Send form');
  await app.sees('Awake at four.');
});

test(
  'where a profile must be complete, what she wanted goes on after the form',
  inBrowser,
  async ({ app }) => {
    await app.open(
      '/?configuration=accounts&settings={"anonymousAccountsEnabled":false}&profile={"userProfileRequired":true}',
    );
    await app.tap('Say hello');
    await app.logIn();
    await app.tap('Send form');
    await app.sees('Please fill this in.');
    await app.goBack();
    await app.tap('Select home town');
    await app.write('Enter address', 'upp');
    await app.tap('Uppsala, Sweden');
    await app.tap('Send form');
    await app.sees('Hello, anna.');
    await app.tap('Meet Ida');
    await app.sees('Midwife for twenty years. Awake at night anyway.');
    await app.picture('profile of another member');
  },
);

test(
  'she says where she lives, in a profile that lies over the app; what she has written before stays',
  inBrowser,
  async ({ app }) => {
    await app.open('/?configuration=accounts');
    await app.tap('profile');
    await app.logIn();
    await app.sees('Anna Lind');
    const profileForm = JSON.stringify({
      name: { type: 'string', format: 'string', title: 'Name' },
      home: { type: 'location', format: 'location', title: 'Home town' },
    });
    await app.open(
      `/?screen=mavlin.social.MembersScreen&profile=${encodeURIComponent(JSON.stringify({ profileForm }))}`,
    );
    await app.tap('Anna Lind');
    await app.tap('Edit');
    await app.write('Name', 'Annabel');
    await app.tap('Select home town');
    await app.write('Enter address', 'zzz');
    await app.sees('No results found');
    await app.write('Enter address', 'upp');
    await app.tap('Uppsala, Sweden');
    await app.tap('Send form');
    await app.sees('Annabel');
    await app.sees('Uppsala, Sweden');
    await app.tap('Close');
    await app.sees('ida');
  },
);
