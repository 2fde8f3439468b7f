import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { TrackPlayer } from 'mavlin.audio';
import { openScreen } from '../../../sample/testing';
import { waitForNextTap } from '../../../sample/testing/waiting';
import { ext } from './ext';

jest.mock('@mavlin/device/platform', () => ({ platform: 'android' }));

const shortcut = {
  id: 's',
  screens: [],
  settings: { parentCategory: { id: '3610900' }, sortField: 'manual', sortOrder: 'ascending' },
};

const isPlaying = () => screen.UNSAFE_queryAllByType('VideoView' as never).length > 0;

test.each([
  ['VideosList', 'MyVideosList'],
  ['VideosCompactList', 'MyVideosCompactList'],
])('what is kept in %s stands in %s', async (all, kept) => {
  const app = await openScreen(ext(all), { shortcut });
  await screen.findByText('Breathe with the moon');
  fireEvent.press(screen.getAllByLabelText(/^Add to favorites/)[1]!);
  app.goBack();
  app.push(ext(kept));
  expect(screen.getByText('The lift in your pelvic floor')).toBeTruthy();
  expect(screen.queryByText('Breathe with the moon')).toBeNull();

  // Sooner it would be the second half of a double tap, on what the other list has lost.
  await waitForNextTap();

  fireEvent.press(screen.getByLabelText(/^Remove from favorites/));
  expect(
    await screen.findByText('This screen will list your favorites once you add them.'),
  ).toBeTruthy();
});

test('how old a kept video is, is said in the language chosen since', async () => {
  const app = await openScreen(ext('VideosList'), { shortcut });
  await screen.findByText('Breathe with the moon');
  fireEvent.press(screen.getAllByLabelText(/^Add to favorites/)[0]!);
  app.goBack();
  app.push(ext('MyVideosList'));
  expect(screen.getByText(/ ago$/)).toBeTruthy();
  app.push('mavlin.i18n.SelectLanguageScreen');
  fireEvent.press(await screen.findByText('Svenska'));

  await waitFor(() => {
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Svenska', {
      exact: false,
    });
  });

  app.goBack();
  expect(screen.getByText(/ sedan$/)).toBeTruthy();
});

test('a video loads when it is started, silences what else is heard, and starts anew when she comes back to the app, but not from the full screen', async () => {
  const listeners: ((state: string) => void)[] = [];

  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.push(listener as never);
    return { remove: () => {} } as never;
  });

  const silence = jest.spyOn(TrackPlayer, 'pause').mockResolvedValue();

  const go = (state: string) => {
    act(() => {
      listeners.forEach((listener) => {
        listener(state);
      });
    });
  };

  const app = await openScreen(ext('VideosList'), { shortcut });
  await screen.findByText('Breathe with the moon');
  app.push(ext('VideoDetails'), { id: '8601' });
  expect(isPlaying()).toBe(false);
  fireEvent.press(screen.getByLabelText('Play the video'));
  expect(isPlaying()).toBe(true);
  expect(silence).toHaveBeenCalledTimes(1);
  const [player] = screen.UNSAFE_getAllByType('VideoView' as never);

  act(() => {
    player!.props['onFullscreenEnter']();
  });

  go('background');
  go('active');
  expect(isPlaying()).toBe(true);

  act(() => {
    player!.props['onFullscreenExit']();
  });

  go('background');
  go('active');
  expect(isPlaying()).toBe(false);
  expect(screen.getByLabelText('Play the video')).toBeTruthy();
});
