import { AppState } from 'react-native';
import { platform } from './platform';
import { pushService } from './pushService';

const phone = jest.requireMock<typeof import('expo-notifications')>('expo-notifications');

const aMoment = () =>
  new Promise((next) => {
    setTimeout(next, 10);
  });

test.each([
  [
    'an iPhone',
    { title: 'Snow', data: null },
    { type: 'push', payload: { aps: {}, action: '{}' } },
  ],
  ['an Android phone', { title: 'Snow', data: { action: '{}' } }, { type: 'push' }],
])(
  'on %s the message that has launched the app is opened with its data, and not again after a restart',
  async (identifier, content, trigger) => {
    jest.spyOn(phone, 'getLastNotificationResponse').mockReturnValue({
      notification: { date: 5, request: { identifier, content, trigger } },
    } as never);
    const listener = jest.fn();
    pushService.onOpened(listener);
    await aMoment();
    expect(listener.mock.calls).toEqual([
      [{ data: expect.objectContaining({ action: '{}' }), notification: { title: 'Snow' } }],
    ]);
    pushService.onOpened(listener);
    await aMoment();
    expect(listener).toHaveBeenCalledTimes(1);
  },
);

test('a message that is pressed while the app runs is opened once, also when the app gets a new window', async () => {
  const response = {
    notification: { date: 7, request: { identifier: 'rain', content: { title: 'Rain' } } },
  };
  const listen = jest.spyOn(phone, 'addNotificationResponseReceivedListener');
  const last = jest.spyOn(phone, 'getLastNotificationResponse').mockReturnValue(null);
  const listener = jest.fn();
  pushService.onOpened(listener)();
  listen.mock.lastCall![0](response as never);
  last.mockReturnValue(response as never);
  pushService.onOpened(listener);
  await aMoment();
  expect(listener).toHaveBeenCalledTimes(1);
});

test('the open app gets each message once: on an iPhone silent ones come only in this way', async () => {
  Object.assign(AppState, { currentState: 'active' });
  const define = jest.spyOn(
    jest.requireMock<typeof import('expo-task-manager')>('expo-task-manager'),
    'defineTask',
  );
  const listener = jest.fn();
  pushService.onReceivedInBackground(listener);
  const receive = (notification: object | null) =>
    define.mock.lastCall![1]({ data: { data: { silent: 'true' }, notification } } as never);
  await receive({ title: 'Snow' });
  expect(listener).not.toHaveBeenCalled();
  await receive(null);
  expect(listener).toHaveBeenCalledTimes(platform === 'ios' ? 1 : 0);
});
