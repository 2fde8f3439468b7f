import type { AppStore } from '@mavlin/core';
import { REQUEST } from '@mavlin/vorsa-io';
import { setTrustedServices } from 'mavlin.application';
import { networkRequestMiddleware } from './middleware';

const store = {
  getState: () => ({ 'mavlin.auth': { access_token: 'secret' } }),
} as unknown as AppStore;

test.each([
  [
    "gets the user's token",
    'https://cms.mothers.test/v1/a',
    {},
    { Authorization: 'Bearer secret' },
  ],
  [
    "gets the request's own authorization",
    'https://auth.mothers.test/v1/a',
    { authorization: 'Basic 1' },
    { authorization: 'Basic 1' },
  ],
  ['of another company gets no token', 'https://maps.googleapis.com/maps', {}, {}],
  ['without https gets no token', 'http://cms.mothers.test/v1/a', {}, {}],
])('a service %s', (_name, endpoint, given, headers) => {
  setTrustedServices([
    { services: { core: { auth: 'https://auth.mothers.test', cms: 'https://cms.mothers.test' } } },
  ]);
  const next = jest.fn();
  const action = { type: 'x', [REQUEST]: { endpoint, method: 'GET', headers: { ...given } } };
  networkRequestMiddleware(store)(next)(action);
  expect(next).toHaveBeenCalledWith(action);
  expect(action[REQUEST].headers).toEqual(headers);
});
