import { localNotifications } from './localNotifications';
import { platform } from './platform';

const phone = jest.requireMock<typeof import('expo-notifications')>('expo-notifications');

test.each([
  ['a reminder', { type: 'daily' }, true],
  ['what an iPhone shows at once', null, true],
  ['what Android shows at once', { channelId: 'tips' }, true],
  ['a message of the push service', { type: 'push' }, false],
])('whether the phone shows %s while the app is open', async (_what, trigger, isShown) => {
  const set = jest.spyOn(phone, 'setNotificationHandler');

  jest.isolateModules(() => {
    jest.requireActual('./localNotifications');
  });

  const { handleNotification } = set.mock.lastCall![0]!;
  expect(await handleNotification({ request: { trigger } } as never)).toMatchObject({
    shouldShowBanner: isShown,
    shouldShowList: isShown,
  });
});

test.each([
  ['in the past, at once', { date: new Date(2020, 0, 1) }, null],
  [
    'each day, at its time',
    { date: new Date(2020, 0, 1, 7, 30), isDaily: true },
    { type: 'daily', hour: 7, minute: 30 },
  ],
  [
    'once, in the future',
    { date: new Date(2100, 0, 1) },
    { type: 'date', date: new Date(2100, 0, 1) },
  ],
])('what is to come %s', async (_when, time, trigger) => {
  const schedule = jest.spyOn(phone, 'scheduleNotificationAsync');
  await localNotifications.schedule({ title: 'Rest', message: '', ...time });
  expect(schedule.mock.lastCall![0].trigger).toEqual(trigger);
});

test("Android's settings show the current name of a channel", async () => {
  const existing = { name: 'Reminders' } as never;
  jest.spyOn(phone, 'getNotificationChannelAsync').mockResolvedValue(existing);
  const set = jest.spyOn(phone, 'setNotificationChannelAsync').mockResolvedValue(null);

  for (const name of ['Reminders', 'Påminnelser']) {
    await localNotifications.createChannel({ id: 'reminders', name });
  }

  const names = set.mock.calls.map(([, channel]) => channel.name);
  expect(names).toEqual(platform === 'android' ? ['Påminnelser'] : []);
});
