import { Alert } from 'react-native';
import { LOAD_ERROR, LOAD_REQUEST, QUIET } from '@mavlin/vorsa-io';
import { middleware } from '..';

const pass = middleware
  .map((one) => one({} as never))
  .reduceRight(
    (next, one) => one(next),
    (action: unknown) => action,
  );

test("a burst of requests that can't be sent shows one alert, the first at once", () => {
  jest.useFakeTimers();
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  pass({ type: LOAD_REQUEST, error: true, meta: { options: { [QUIET]: true } } });
  expect(alert).not.toHaveBeenCalled();

  const shownAfter = [0, 10, 14_989, 1, 20_000].map((pause) => {
    jest.advanceTimersByTime(pause);
    jest.setSystemTime(Date.now() - 3_600_000); // whatever becomes of the phone's clock
    pass({ type: LOAD_REQUEST }); // sent
    pass({ type: LOAD_ERROR, error: true }); // refused: the screen tells
    pass({ type: LOAD_REQUEST, error: true });
    return alert.mock.calls.length;
  });

  expect(shownAfter).toEqual([1, 1, 1, 2, 3]);
  jest.useRealTimers();
});
