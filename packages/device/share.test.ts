import { panels } from './panels';
import { share } from './share.web';

test.each([
  ['shares nothing when the user closes its sheet', 'AbortError', 0],
  ['refuses to share: then the app shows its own panel', 'NotAllowedError', 1],
])('the browser %s', async (_what, name, count) => {
  Object.assign(globalThis, {
    navigator: {
      canShare: () => true,
      share: () => Promise.reject(Object.assign(new Error(), { name })),
    },
  });
  share({ url: 'https://nuvelle.example' });
  await new Promise(setImmediate);
  expect(panels.getShown()).toHaveLength(count);
});
