import { act, waitFor } from '@testing-library/react-native';
import { Alert, AppState } from 'react-native';
import { appInfo, liveUpdater } from '@mavlin/device';
import { at, document, openScreen, server } from '../../../sample/testing';
import { findNewPackage } from './services/findNewPackage';
import { LIVE_UPDATE_STATUS_SCHEMA } from './state';

const INSTALLED = '5.0.76';
Object.assign(appInfo, { version: INSTALLED });

const offer = (name: string, code: unknown, url = 'https://updates.example/p') => ({
  data: {
    type: LIVE_UPDATE_STATUS_SCHEMA,
    id: '1',
    attributes: Object.fromEntries(
      ['android', 'ios'].flatMap((os) => [
        [`${os}BinaryVersionName`, name],
        [`${os}BundleVersionCode`, code],
        [`${os}BundleUrl`, url],
      ]),
    ),
  },
});

test.each([
  [{ version: 1 }, INSTALLED, 1, false],
  [{ version: 1 }, INSTALLED, 3, true],
  [{ binaryVersionName: INSTALLED, version: 3 }, INSTALLED, 3, false],
  [{ binaryVersionName: INSTALLED, version: 3 }, INSTALLED, 4, true],
  [{ binaryVersionName: INSTALLED, version: 7 }, INSTALLED, 6, false],
  [{ binaryVersionName: '5.0.75', version: 7 }, INSTALLED, 2, true],
  [{ binaryVersionName: '5.0.75', version: 7 }, INSTALLED, 1, false],
  [{ version: 1 }, '5.0.77', 9, false],
  [{ version: 1 }, INSTALLED, undefined, false],
])('after %o, a package for %s with number %s: %s', (current, name, code, isNewer) => {
  expect(!!findNewPackage(offer(name, code), current)).toBe(isNewer);
});

test('a package without https is refused', () => {
  expect(() =>
    findNewPackage(offer(INSTALLED, 2, 'http://updates.example/p'), { version: 1 }),
  ).toThrow('https');
});

test('newer code is downloaded once, with a retry after a failure; then the user is asked', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const ask = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const restart = jest.spyOn(liveUpdater, 'restartApp').mockImplementation(() => {});
  const download = jest
    .spyOn(liveUpdater, 'downloadUpdatePackage')
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue();
  const listen = jest.spyOn(AppState, 'addEventListener');

  server.use(
    at('cloud').get('/mavlin.live-update/v1/apps/:appId', () => {
      const { data } = offer(INSTALLED, 3);
      return document(data);
    }),
  );

  const { unmount } = await openScreen('mavlin.i18n.SelectLanguageScreen');
  await waitFor(() => expect(download).toHaveBeenCalledTimes(1));
  expect(ask).not.toHaveBeenCalled();

  const returnToApp = () =>
    act(async () => {
      for (const [, listener] of listen.mock.calls) listener('active');
      await null;
    });

  await returnToApp();
  await returnToApp();
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(1));
  await returnToApp();
  expect(download.mock.calls).toEqual([
    ['https://updates.example/p', '3'],
    ['https://updates.example/p', '3'],
  ]);
  expect(ask).toHaveBeenCalledTimes(1);
  ask.mock.calls[0]![2]!.find(({ text }) => text === 'Yes')!.onPress!();
  expect(restart).toHaveBeenCalledTimes(1);
  unmount();
});
