import { lateScreens } from '@mavlin/ui';

export const screens = lateScreens(() => import('./screens'), [
  'LoginScreen', 'RegisterScreen', 'PasswordRecoveryScreen', 'ChangePasswordScreen', 'ConfirmDeletionScreen',
]);
