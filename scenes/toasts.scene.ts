import assert from 'node:assert/strict';
import { test } from './support/test';

const FAILURE = /^Request failed$/;
/** Much less than the time for which a failure is shown. */
const AT_ONCE_MS = 3000;

test('when she tries again what has failed, the failure does not stand beside the success', async ({
  app,
}) => {
  app.expectError(/Failed to load resource/);
  await app.open();
  await app.go("I'm a mother", 'the first weeks', 'SAFE SLEEP');
  await app.sees(/^Like$/);
  await app.behave('failing');
  await app.tap(/^Like$/);
  await app.sees(FAILURE);
  await app.picture('a failure');

  await app.behave('normal');
  await app.tap(/^Like$/);
  await app.sees('Unlike');
  const start = Date.now();
  await app.misses(FAILURE);
  assert.ok(Date.now() - start < AT_ONCE_MS);
});
