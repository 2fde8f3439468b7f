import { ChangePasswordScreen } from './ChangePasswordScreen';
import { ConfirmDeletionScreen } from './ConfirmDeletionScreen';
import { LoginScreen } from './LoginScreen';
import { PasswordRecoveryScreen } from './PasswordRecoveryScreen';
import { RegisterScreen } from './RegisterScreen';

export const screens = {
  LoginScreen,
  RegisterScreen,
  PasswordRecoveryScreen,
  ChangePasswordScreen,
  ConfirmDeletionScreen,
};
