import { ChangePasswordScreen } from './ChangePasswordScreen';
import { ConfirmDeletionScreen } from './ConfirmDeletionScreen';
import { LoginScreen } from './LoginScreen';
import { PasswordRecoveryScreen } from './PasswordRecoveryScreen';
import { RegisterScreen } from './RegisterScreen';

declare module '@mavlin/core' {
  interface Screens {
    'mavlin.auth.ConfirmDeletionScreen': {};
  }
}

export const screens = {
  LoginScreen,
  RegisterScreen,
  PasswordRecoveryScreen,
  ChangePasswordScreen,
  ConfirmDeletionScreen,
};
