import { Share } from 'react-native';
import { panels } from './panels';
import { platform } from './platform';
import { share as shareOnPhone } from './share';
import { share } from './share.web';

test.each([
  ['shares nothing when the user closes its sheet', 'AbortError', 0],
  ['refuses to share: then the app offers a panel of its own', 'NotAllowedError', 1],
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

const PAGE = 'https://nuvelle.example';

test.each([
  ['a title alone', { title: 'Sleep', url: '' }, { message: 'Sleep' }, 'Sleep'],
  ['a page', { title: 'Sleep', url: PAGE }, { message: 'Sleep', url: PAGE }, `Sleep\n${PAGE}`],
  ['a text', { title: 'Sleep', message: 'Now' }, { message: 'Now' }, 'Now'],
])('a phone passes on %s, and nothing that is empty', (_what, content, onIphone, onAndroid) => {
  const pass = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  shareOnPhone(content);
  expect(pass.mock.lastCall![0]).toEqual(
    platform === 'ios' ? onIphone : { title: 'Sleep', message: onAndroid },
  );
});
