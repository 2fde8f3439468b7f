import { lazyScreens } from '@mavlin/ui';
import { loginRequired } from '../guard/loginRequired';

const lazy = lazyScreens(
  () => import('./screens'),
  [
    'LoginScreen',
    'RegisterScreen',
    'PasswordRecoveryScreen',
    'ChangePasswordScreen',
    'ConfirmDeletionScreen',
  ],
);

export const screens = {
  ...lazy,
  LoginScreen: loginRequired(lazy.LoginScreen, false),
  RegisterScreen: loginRequired(lazy.RegisterScreen, false),
};
