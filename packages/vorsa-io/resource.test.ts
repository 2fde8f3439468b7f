import {
  find,
  getStatus,
  invalidate,
  isBusy,
  isValid,
  next,
  resource,
  resourceRegistry,
  setStatus,
  shouldLoad,
  updateStatus,
  type RequestAction,
} from '.';
import { makeStore } from './testing/magazine';
import { catchRequests } from './testing/network';

const meta = { schema: 'weather' };
const reducer = resource<Record<string, unknown>>('weather');

const loaded = reducer(undefined, {
  type: '@@vorsa_io/LOAD_SUCCESS',
  payload: { text: 'mild' },
  meta,
});

test.each([
  ['LOAD_REQUEST', undefined, { text: 'mild' }, ['valid', 'busy', false]],
  ['LOAD_SUCCESS', { text: 'cold' }, { text: 'cold' }, ['valid', 'idle', false]],
  ['LOAD_ERROR', undefined, { text: 'mild' }, ['invalid', 'idle', true]],
  ['UPDATE_REQUEST', { text: 'cold' }, { text: 'cold' }, ['invalid', 'busy', false]],
  ['UPDATE_ERROR', undefined, { text: 'mild' }, ['invalid', 'idle', false]],
  ['REMOVE_REQUEST', {}, {}, ['invalid', 'busy', false]],
  ['REMOVE_SUCCESS', undefined, {}, ['valid', 'idle', false]],
  ['REFERENCE_CLEAR', undefined, {}, ['valid', 'idle', false]],
  ['REFERENCE_STATUS', { busyStatus: 'busy' }, { text: 'mild' }, ['valid', 'busy', false]],
])('%s with %j', (type, payload, value, status) => {
  const after = reducer(loaded, { type: `@@vorsa_io/${type}`, payload, meta });
  const { validationStatus, busyStatus, error } = getStatus(after)!;
  expect([after, [validationStatus, busyStatus, error]]).toEqual([value, status]);
  expect(getStatus(after)?.id).toBe(getStatus(loaded)?.id);
});

test.each(['LOAD', 'CREATE', 'UPDATE'])(
  'a response to %s without a body ends the loading and keeps the value',
  (operation) => {
    const busy = reducer(loaded, {
      type: '@@vorsa_io/REFERENCE_STATUS',
      payload: { busyStatus: 'busy' },
      meta,
    });
    const after = reducer(busy, { type: `@@vorsa_io/${operation}_SUCCESS`, meta });
    expect([after, isBusy(after), isValid(after)]).toEqual([{ text: 'mild' }, false, true]);
  },
);

const unsent = { error: true, payload: { message: 'Network request failed' }, meta };

test.each([
  ['of another type', { type: '@@vorsa_io/LOAD_SUCCESS', payload: {}, meta: { schema: 'tides' } }],
  ['without what it should bring', { type: '@@vorsa_io/REMOVE_REQUEST', payload: 'mild', meta }],
  ['that only reports a load that was not sent', { type: '@@vorsa_io/LOAD_REQUEST', ...unsent }],
  ['that reports so of an update', { type: '@@vorsa_io/UPDATE_REQUEST', ...unsent }],
  ['that reports so of a removal', { type: '@@vorsa_io/REMOVE_REQUEST', ...unsent }],
])('an action %s changes nothing', (_name, action) => {
  expect(reducer(loaded, action)).toBe(loaded);
});

test('plain JSON is kept as it is, and its next page is requested with the options of the first', async () => {
  const requests = catchRequests();
  resourceRegistry.registerResource({
    schema: 'weather',
    request: { endpoint: 'https://weather.example/{town}', resourceType: 'json' },
  });
  const store = makeStore();
  const promise = store.send(find('weather', '', { town: 'Växjö' }, { feed: 7 }));
  requests[0]?.respond(200, { text: 'mild' });
  await promise;
  const { weather } = store.getState();
  expect([requests[0]?.url, weather]).toEqual([
    'https://weather.example/V%C3%A4xj%C3%B6',
    { text: 'mild' },
  ]);

  setStatus(
    weather,
    updateStatus(getStatus(weather), { links: { next: 'https://weather.example/tomorrow' } }),
  );
  const further: RequestAction<unknown> = next(weather, false);
  expect(further).toMatchObject({
    '@@vorsa_io/REQUEST': { endpoint: 'https://weather.example/tomorrow' },
    types: [{ meta: { options: { feed: 7, appendMode: false } } }, {}, {}],
  });
});

test('a response to a request from before an invalidation leaves the value invalid', () => {
  const late = {
    type: '@@vorsa_io/LOAD_SUCCESS',
    payload: { text: 'mild' },
    meta: { ...meta, order: 0 },
  };
  const after = reducer(reducer(undefined, invalidate('weather')), late);
  expect([after, isValid(after), isBusy(after)]).toEqual([{ text: 'mild' }, false, false]);
});

test('a value is loaded when it has changed and is invalid', () => {
  const outOfDate = reducer(loaded, invalidate('weather'));
  expect(shouldLoad({ a: { b: outOfDate } }, { a: { b: loaded } }, 'a.b')).toBe(true);
  expect(shouldLoad({ a: { b: outOfDate } }, { a: { b: outOfDate } }, 'a.b')).toBe(false);
  expect(shouldLoad({ b: loaded }, undefined, ['b'])).toBe(false);
  expect(() => shouldLoad({}, {}, '')).toThrow(
    'Invalid shouldLoad call. Check provided arguments.',
  );
});
