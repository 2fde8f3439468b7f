import { render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { Alert } from 'react-native';
import {
  collection,
  LOAD_ERROR,
  LOAD_REQUEST,
  LOAD_SUCCESS,
  QUIET,
  REFERENCE_FETCHED,
  REFERENCE_STATUS,
} from '@mavlin/vorsa-io';
import { FailedView, middleware } from '..';

let state: object = {};

const pass = middleware
  .map((one) => one({ getState: () => state } as never))
  .reduceRight(
    (next, one) => one(next),
    (action: unknown) => action,
  );

const alert = jest.spyOn(Alert, 'alert');

beforeAll(() => {
  jest.useFakeTimers();
});

const answer = () => pass({ type: LOAD_SUCCESS, meta: { response: { status: 200, headers: {} } } });

beforeEach(() => {
  jest.advanceTimersByTime(60_000);
  answer();
  alert.mockReset();
});

afterAll(() => {
  jest.useRealTimers();
});

test("requests that can't be sent show one alert, the first at once, until an answer has come", () => {
  pass({ type: LOAD_REQUEST, error: true, meta: { options: { [QUIET]: true } } });
  expect(alert).not.toHaveBeenCalled();

  const shownAfter = [
    { pause: 0 },
    { pause: 20_000 },
    { pause: 20_000, isAnswered: true },
    { pause: 14_999, isAnswered: true },
    { pause: 1 },
    { pause: 20_000 },
  ].map(({ pause, isAnswered }) => {
    jest.advanceTimersByTime(pause);
    if (isAnswered) answer();
    jest.setSystemTime(Date.now() - 3_600_000); // whatever becomes of the phone's clock
    pass({ type: LOAD_REQUEST }); // sent
    pass({ type: LOAD_ERROR, error: true }); // refused: the screen tells
    pass({ type: LOAD_REQUEST, error: true });
    return alert.mock.calls.length;
  });

  expect(shownAfter).toEqual([1, 1, 2, 2, 3, 3]);
});

test('a missing network is told once: by a list that is empty, else by an alert', () => {
  const meta = { schema: 'articles', tag: '', order: 7 };
  const reducer = collection('articles');
  const empty = reducer(undefined, {
    type: REFERENCE_STATUS,
    meta,
    payload: { busyStatus: 'busy' },
  });

  state = { news: { other: reducer(undefined, { type: 'x' }), latest: { first: empty } } };
  pass({ type: LOAD_REQUEST, error: true, meta });
  expect(alert).not.toHaveBeenCalled();
  render(createElement(FailedView, { onRetry: () => {} }));
  expect(screen.getByText('No internet connection, please check your network.')).toBeTruthy();

  const filled = reducer(empty, { type: REFERENCE_FETCHED, meta, payload: [{ id: '1' }] });
  state = { news: { latest: { first: filled } } };
  pass({ type: LOAD_REQUEST, error: true, meta });
  expect(alert).toHaveBeenCalledTimes(1);
});

test('what a service refuses is not put down to the network', () => {
  pass({ type: LOAD_ERROR, error: true, meta: { response: { status: 500, headers: {} } } });
  render(createElement(FailedView, { onRetry: () => {} }));
  expect(screen.getByText('Unexpected error occurred.')).toBeTruthy();
});
