import { ext } from '../ext';
import { screens } from '../screens';

const { LoginScreen, RegisterScreen, PasswordRecoveryScreen, ChangePasswordScreen } = screens;

/** The screens for signing in, as a stack navigator takes them. The first one opens. */
export const authScreens = Object.entries({
  LoginScreen,
  RegisterScreen,
  PasswordRecoveryScreen,
  ChangePasswordScreen,
}).map(([name, component]) => ({ name: ext(name), component }));
