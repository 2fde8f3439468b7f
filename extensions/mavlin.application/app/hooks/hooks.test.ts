import { act, renderHook } from '@testing-library/react-native';
import { media } from '@mavlin/device';
import { useFileCompression, useModalNavigation, usePreviousValue, useTimer } from '.';

beforeEach(() => {
  jest.useFakeTimers();
});

afterEach(() => {
  jest.useRealTimers();
});

const wait = (ms: number) =>
  act(() => {
    jest.advanceTimersByTime(ms);
  });

test('the timer counts down past 0 until it is stopped, and only the latest start counts', () => {
  const { result } = renderHook(() => useTimer(1000));
  const remaining = () => result.current[2];
  const [stop, start] = result.current;

  act(() => {
    start(9000);
  });

  wait(500);

  act(() => {
    start(2000);
  });

  wait(1000);
  expect(remaining()).toBe(1000);
  wait(2000);
  expect(remaining()).toBe(-1000);
  act(stop);
  wait(5000);
  expect(remaining()).toBeUndefined();
});

test('a modal navigates forward, back and home, unless that is switched off', () => {
  const { result, rerender } = renderHook(
    (options: Parameters<typeof useModalNavigation>[0]) => useModalNavigation(options),
    {
      initialProps: { initialNavigationHistory: ['player'], shouldAnimateBack: true },
    },
  );

  const go = (move: () => void) => {
    act(move);
    wait(300);
    return result.current.currentRoute;
  };

  expect(
    go(() => {
      result.current.navigateForward('settings');
    }),
  ).toBe('settings');

  expect(
    go(() => {
      result.current.navigateForward('timer');
    }),
  ).toBe('timer');

  expect(
    go(() => {
      result.current.navigateBack();
    }),
  ).toBe('settings');

  rerender({ initialNavigationHistory: ['player'], shouldAnimateBack: false });

  expect(
    go(() => {
      result.current.goBackToHome();
    }),
  ).toBe('settings');

  rerender({ initialNavigationHistory: ['player'], shouldAnimateBack: true });

  expect(
    go(() => {
      result.current.goBackToHome();
    }),
  ).toBe('player');

  expect(
    go(() => {
      result.current.navigateBack();
    }),
  ).toBeUndefined();
});

test('the previous value is that of the last render', () => {
  const { result, rerender } = renderHook(
    ({ value }: { value: string }) => usePreviousValue(value, 'first'),
    { initialProps: { value: 'a' } },
  );
  expect(result.current).toBe('first');
  rerender({ value: 'b' });
  expect(result.current).toBe('a');
});

test('a failed compression resolves to undefined, and the screen stops waiting', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.spyOn(media, 'getRealPath').mockResolvedValue('/videos/1.mov');
  const compressVideo = jest.spyOn(media, 'compressVideo').mockRejectedValue(new Error('full'));
  const { result } = renderHook(() => useFileCompression());

  await act(async () => {
    expect(await result.current.compressVideo('ph://1')).toBeUndefined();
  });

  expect(compressVideo.mock.calls[0]?.[0]).toBe('/videos/1.mov');
  expect(warn).toHaveBeenCalled();
  expect(result.current.compressing).toBe(false);
});
