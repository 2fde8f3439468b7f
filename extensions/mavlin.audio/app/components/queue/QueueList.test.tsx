import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore, type Reducer } from 'redux';
import { TrackPlayer, type AudioTrack } from '../../player';
import { AUDIO_SOURCE_TYPE, reducer, updateActiveSource } from '../../state';
import { QueueList } from './QueueList';

jest.mock('./QueueListItem', () => ({ QueueListItem: () => null }));

const SCREEN = { width: 300, height: 600 };
const SPINNER = 50;

test('a feed that fails is requested once, not each time the spinner appears or disappears', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const tracks = ['1', '2'].map((id) => ({ id }) as AudioTrack);
  jest.spyOn(TrackPlayer, 'getTracks').mockReturnValue(tracks);
  const onLoadMoreQueue = jest.fn(
    () =>
      new Promise<never>((_resolve, reject) => {
        setTimeout(reject, 100);
      }),
  );
  const store = legacy_createStore(combineReducers({ 'mavlin.audio': reducer as Reducer }));
  store.dispatch(
    updateActiveSource({
      type: AUDIO_SOURCE_TYPE.PLAYLIST,
      url: 'feed',
      trackCount: 50,
      onLoadMoreQueue,
    }),
  );
  render(<QueueList onItemPress={() => {}} />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });

  const list = screen.UNSAFE_getByType(ScrollView);
  fireEvent(list, 'layout', { nativeEvent: { layout: { x: 0, y: 0, ...SCREEN } } });

  let height = 0;

  for (let time = 0; time < 1000; time += 50) {
    const before = height;
    height = SCREEN.height + (screen.queryByRole('progressbar') ? SPINNER : 0);
    if (height !== before) fireEvent(list, 'contentSizeChange', SCREEN.width, height);

    await act(async () => {
      await jest.advanceTimersByTimeAsync(50);
    });
  }

  expect(onLoadMoreQueue).toHaveBeenCalledTimes(1);
});
