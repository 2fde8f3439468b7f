import type { Scenes, Visit } from './visit';

const listen = async (app: Visit) => {
  await app.open();
  await app.go('more', 'watch & listen', /^calm sounds/);
  await app.sees('One calm minute');
};

const press = (app: Visit, name: string) =>
  app.page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();

export const scenes: Scenes = {
  'a sound goes on over all screens, and stops by itself when it is asked to': async (app) => {
    await listen(app);
    await press(app, 'Play all episodes');
    await app.tap('home');
    await press(app, 'Pause');
    await press(app, 'Play');
    await app.tap(/^Open the player/);
    await app.picture('the player');
    await press(app, 'Next');
    await app.page.getByText('For the next contraction').last().waitFor();
    await press(app, 'Forward 30 seconds');
    await app.sees(/^0:3\d$/);
    await press(app, 'Queue');
    await app.sees('2/8');
    await app.picture('the queue');
    await press(app, 'Settings');
    await app.tap('Sleep timer');
    await app.sees('5 minutes');
    // She turns away from the settings, not from the player.
    await app.page.keyboard.press('Escape');
    await app.sees('2/8');
    await press(app, 'Settings');
    await app.tap('Sleep timer');
    await app.page.getByText('5 minutes', { exact: true }).click();
    await press(app, 'Back');
    await press(app, 'Close');
    await app.page.getByText('5', { exact: true }).waitFor();
    await press(app, 'Close');
    await app.page.getByRole('button', { name: 'Open the player' }).waitFor({ state: 'detached' });
  },

  'rain lasts long enough to fall asleep by': async (app) => {
    await listen(app);
    await app.tap('Rain on the roof');
    await press(app, 'Play');
    await app.tap(/^Open the player/);
    await app.sees(/^(58:\d\d|59:\d\d|1:00:\d\d)$/);
    await app.picture('an hour of rain');
  },

  'an episode that is kept on the device plays without a network, and a favourite is found again':
    async (app) => {
      await listen(app);
      await app.page.getByRole('button', { name: 'Download', exact: true }).first().click();
      await app.sees('Download complete');
      await app.page.getByRole('button', { name: 'Favorite', exact: true }).first().click();
      await app.page.goBack();
      await app.tap('my sounds');
      await app.sees('One calm minute');
      await app.picture('favourite sounds');

      app.expectError(/ERR_FAILED/);
      await app.open('/?sample=proxy:refusing,media:refusing');
      await app.go('more', 'watch & listen', /^calm sounds/, 'OK', 'One calm minute');
      await press(app, 'Play');
      await app.sees('Pause');
    },

  'a message about an episode asks first, then opens it': async (app) => {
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
    await press(app, 'View');
    await app.sees('RAIN ON THE ROOF');
    await app.picture('an episode from a message');
  },
};
