import type { AppStore } from '@mavlin/core';
import { REQUEST } from '@mavlin/vorsa-io';
import { trustServicesOf } from 'mavlin.application';
import { networkRequestMiddleware } from './middleware';

const store = {
  getState: () => ({ 'mavlin.auth': { access_token: 'secret' } }),
} as unknown as AppStore;

test.each([
  ['learns who asks', 'https://cms.mothers.test/v1/a', {}, { Authorization: 'Bearer secret' }],
  [
    'learns what the request says itself',
    'https://auth.mothers.test/v1/a',
    { authorization: 'Basic 1' },
    { authorization: 'Basic 1' },
  ],
  ['of somebody else learns nothing', 'https://maps.googleapis.com/maps', {}, {}],
  ['learns nothing where others could listen', 'http://cms.mothers.test/v1/a', {}, {}],
])('a service %s', (_name, endpoint, given, headers) => {
  trustServicesOf([
    { services: { core: { auth: 'https://auth.mothers.test', cms: 'https://cms.mothers.test' } } },
  ]);
  const next = jest.fn();
  const action = { type: 'x', [REQUEST]: { endpoint, method: 'GET', headers: { ...given } } };
  networkRequestMiddleware(store)(next)(action);
  expect(next).toHaveBeenCalledWith(action);
  expect(action[REQUEST].headers).toEqual(headers);
});
