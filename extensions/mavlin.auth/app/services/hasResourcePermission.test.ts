import type { AppState } from '@mavlin/core';
import { hasResourcePermission } from '..';

const acl = [
  { resource: 'wall', actions: ['read', 'write'] },
  { resource: 'wall', actions: ['delete'] },
];

// These characters make a text that differs between base64 and base64url.
const token = `x.${Buffer.from(JSON.stringify({ name: 'Åsa ÿÿ>?', acl })).toString('base64url')}.x`;

test.each([
  [token, 'wall', 'write', true],
  [token, 'wall', 'delete', false],
  [token, 'door', 'read', false],
  ['', 'wall', 'read', false],
  ['x.broken.x', 'wall', 'read', false],
])('%s lets its user into the %s to %s: %s', (access_token, resource, action, expected) => {
  expect(
    hasResourcePermission({ 'mavlin.auth': { access_token } } as AppState, resource, action),
  ).toBe(expected);
});
