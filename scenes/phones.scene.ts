import { expect } from '@playwright/test';
import { onPhones, test } from './support/test';

/** What a message to the phone can lead to: the folder with the calm sounds. */
const TO_THE_SOUNDS = JSON.stringify({
  type: 'mavlin.application.EXECUTE_SHORTCUT',
  shortcutId: '6894b5f0a2c7e91d3f60b811',
});

const MESSAGE = { title: 'New sounds', text: 'Rain on the roof', action: TO_THE_SOUNDS };

test('the app starts without a network after it had one', onPhones, async ({ app, phone }) => {
  await app.open();
  await app.sees('Here for you, from the first weeks on');
  phone.device.hasNetwork = false;
  await app.restart();
  await app.tap('OK');
  await app.sees('Here for you, from the first weeks on');
});

test(
  'a press on a message opens what it is about, in an app that waits behind others',
  onPhones,
  async ({ app, phone }) => {
    await app.open();
    phone.goTo('background');
    phone.receive(MESSAGE);
    phone.pressOn(MESSAGE);
    await app.sees('calm sounds');
  },
);

test('a press on a message starts the closed app', onPhones, async ({ app, phone }) => {
  phone.pressOn(MESSAGE);
  await app.sees('calm sounds');
});

test(
  'a silent message plans the texts of the day while the app is closed, and it opens as ever',
  onPhones,
  async ({ app, phone }) => {
    phone.device.permissions.set('notifications', 'granted');
    await app.open();
    await app.go('more', 'messages', 'reminders', /^Daily notification messages$/);
    await app.close();
    phone.device.scheduled.clear();

    phone.receive({
      title: 'Today',
      silent: 'true',
      isMultiple: 'true',
      numberOfMessages: '2',
      actions: JSON.stringify([{ message: 'Drink something.' }, { message: 'Lie down.' }]),
    });
    await expect.poll(() => phone.device.scheduled.size).toBe(2);
    phone.show();
    await app.sees('Here for you, from the first weeks on');
  },
);
