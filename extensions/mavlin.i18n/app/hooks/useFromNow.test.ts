import { act, renderHook } from '@testing-library/react-native';
import { useFromNow } from './useFromNow';

test('the text is updated as time passes', () => {
  jest.useFakeTimers();
  const time = Date.now() - 5 * 60_000;
  const { result: text } = renderHook(() => useFromNow(time));
  expect(text.current).toBe('5 minutes ago');
  act(() => jest.advanceTimersByTime(3 * 60_000));
  expect(text.current).toBe('8 minutes ago');
  jest.useRealTimers();
});
