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
