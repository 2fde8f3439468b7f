import { act, renderHook } from '@testing-library/react-native';
import { useFromNow } from './useFromNow';

test('a time that stays in sight goes on with the clock', () => {
  jest.useFakeTimers();
  const time = Date.now() - 5 * 60_000;
  const { result: written } = renderHook(() => useFromNow(time));
  expect(written.current).toBe('5 minutes ago');
  act(() => jest.advanceTimersByTime(3 * 60_000));
  expect(written.current).toBe('8 minutes ago');
  jest.useRealTimers();
});
