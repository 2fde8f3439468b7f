import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { pushService } from '@mavlin/device';
import { checkNotifications, requestNotifications } from 'mavlin.permissions';
import { Alert, AppState } from 'react-native';
import { configure, openScreen } from '../../../sample/testing';
import { wait } from '../../../sample/testing/waiting';
import { ext } from './ext';

const phone = jest.requireMock<typeof import('expo-notifications')>('expo-notifications');
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const titles = () => alert.mock.calls.map(([title]) => title);

type Answer = [status: string, canAskAgain: boolean];

const NEW: Answer = ['undetermined', true];
const REFUSED_ONCE: Answer = ['denied', true];
const REFUSED: Answer = ['denied', false];
const ALLOWED: Answer = ['granted', true];

/** What the phone says by itself, and after it has asked her. */
function phoneSays(before: Answer, after = before) {
  const answer = ([status, canAskAgain]: Answer) => ({ status, canAskAgain }) as never;
  const check = jest.spyOn(phone, 'getPermissionsAsync').mockResolvedValue(answer(before));

  jest.spyOn(phone, 'requestPermissionsAsync').mockImplementation(() => {
    check.mockResolvedValue(answer(after));
    return Promise.resolve(answer(after));
  });
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(pushService, 'getToken').mockResolvedValue('token');
  jest.spyOn(pushService, 'subscribe').mockResolvedValue(true);
  configure(ext(), { reminder: { enabled: true, message: 'Drink something' } });
});

const WARNING = 'Enable notifications';

test.each<[string, Answer, Answer, readonly string[]]>([
  ['has refused notifications for good is told', REFUSED, REFUSED, [WARNING]],
  ['refuses them for good when she is asked is told', REFUSED_ONCE, REFUSED, [WARNING]],
  ['allows them when she is asked is told nothing', NEW, ALLOWED, []],
  ['has allowed them is told nothing', ALLOWED, ALLOWED, []],
])('who wants topics or reminders and %s', async (_name, before, after, told) => {
  phoneSays(before, after);
  await openScreen(ext('PushGroupsScreen'));
  await act(async () => {});
  expect(titles()).toEqual(told);

  alert.mockClear();
  phoneSays(before, after);
  await openScreen(ext('NotificationSettingsScreen'));
  fireEvent(await screen.findByLabelText('Remind me to use the app'), 'valueChange', true);
  await act(async () => {});
  expect(titles()).toEqual(told);
});

const comeBack = () => {
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener('active');
};

test.each([
  ['when the app asks', () => requestNotifications()],
  ["in the phone's settings", comeBack],
])(
  'the daily reminder is planned again as soon as she allows notifications %s',
  async (_where, allow) => {
    phoneSays(NEW, ALLOWED);
    const schedule = jest.spyOn(phone, 'scheduleNotificationAsync');
    await openScreen(ext('NotificationsScreen'));
    await waitFor(() => expect(schedule).toHaveBeenCalled());
    await act(async () => {
      await checkNotifications();
    });

    schedule.mockClear();
    phoneSays(ALLOWED);

    await act(async () => {
      await allow();
    });

    await waitFor(() => expect(schedule).toHaveBeenCalled());
  },
);

test('an app whose window was closed while it started plans no reminders: the next one does', async () => {
  phoneSays(NEW, ALLOWED);
  const schedule = jest.spyOn(phone, 'scheduleNotificationAsync');
  const { unmount } = await openScreen(ext('NotificationsScreen'));
  unmount();
  await wait(500);
  await checkNotifications();
  schedule.mockClear();
  await requestNotifications();
  await wait(100);
  expect(schedule).not.toHaveBeenCalled();
});
