import { NativeModules } from 'react-native';
import { platform } from './platform';
import type { FacebookSignIn } from './types';

let mockIsCancelled = false;
let mockLastUser: string | undefined;

jest.mock('react-native-fbsdk-next', () => ({
  Settings: { initializeSDK() {} },
  AccessToken: {
    getCurrentAccessToken: () => Promise.resolve({ accessToken: 'hers' }),
  },
  LoginManager: {
    logOut() {
      mockLastUser = undefined;
    },
    logInWithPermissions: () =>
      mockLastUser
        ? Promise.reject(new Error('User logged in as different Facebook user.'))
        : Promise.resolve({ isCancelled: mockIsCancelled }),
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

test('the next user of the phone can sign in, too', async () => {
  mockIsCancelled = false;
  mockLastUser = 'somebody else';
  expect(await load().logIn()).toBe('hers');
});
