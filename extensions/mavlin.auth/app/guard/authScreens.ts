import { ext } from '../ext';
import { screens } from '../screens';

const { LoginScreen, RegisterScreen, PasswordRecoveryScreen, ChangePasswordScreen } = screens;

/** The way through signing in, as a stack holds it. The first one opens. */
export const authScreens = Object.entries({
  LoginScreen,
  RegisterScreen,
  PasswordRecoveryScreen,
  ChangePasswordScreen,
}).map(([name, component]) => ({ name: ext(name), component }));
