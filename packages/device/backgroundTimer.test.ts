import { startBackgroundInterval } from './backgroundTimer.android';

jest.mock('react-native-worklets', () => ({
  createWorkletRuntime: () => ({}),
  scheduleOnRuntime: (_clock: object, work: (...given: unknown[]) => void, ...given: unknown[]) => {
    work(...given);
  },
  scheduleOnRN: (work: () => void) => {
    work();
  },
}));

beforeEach(() => {
  jest.useFakeTimers();
});

afterEach(() => {
  jest.useRealTimers();
});

test('the interval that goes on in the background of Android ticks until it is stopped, also by a tick', () => {
  const tick = jest.fn();
  const stop = startBackgroundInterval(tick, 1000);
  jest.advanceTimersByTime(3500);
  expect(tick).toHaveBeenCalledTimes(3);
  stop();

  const once = jest.fn(() => {
    stopOther();
  });
  const stopOther = startBackgroundInterval(once, 1000);
  jest.advanceTimersByTime(5000);
  expect([tick, once].map(({ mock }) => mock.calls.length)).toEqual([3, 1]);
});
