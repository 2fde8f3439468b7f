import { NativeModules } from 'react-native';
import { platform } from './platform';
import type { FacebookSignIn } from './types';

let mockIsCancelled = false;

jest.mock('react-native-fbsdk-next', () => ({
  Settings: { initializeSDK() {} },
  AccessToken: {
    refreshCurrentAccessTokenAsync: () => Promise.reject(new Error('nobody')),
    getCurrentAccessToken: () => Promise.resolve({ accessToken: 'hers' }),
  },
  LoginManager: {
    logInWithPermissions: () => Promise.resolve({ isCancelled: mockIsCancelled }),
  },
}));

function load(): FacebookSignIn {
  let loaded!: { facebookSignIn: FacebookSignIn };

  jest.isolateModules(() => {
    loaded = jest.requireActual('./facebookSignIn');
  });

  return loaded.facebookSignIn;
}

test('it is offered on Android, in an app that has an account with it', () => {
  expect(load().isAvailable).toBe(false);
  NativeModules['FBLoginManager'] = {};
  expect(load().isAvailable).toBe(platform === 'android');
});

test('a cancelled sign-in returns no token', async () => {
  const { logIn } = load();
  expect(await logIn()).toBe('hers');
  mockIsCancelled = true;
  expect(await logIn()).toBeUndefined();
});
