import { lazyScreens } from '@mavlin/ui';
import { loginRequired } from '../guard/loginRequired';

const late = lazyScreens(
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
  ...late,
  LoginScreen: loginRequired(late.LoginScreen, false),
  RegisterScreen: loginRequired(late.RegisterScreen, false),
};
