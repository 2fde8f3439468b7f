import type { Screen } from '@mavlin/core';
import { ext } from '../ext';
import { screens } from '../screens';

/** The way through signing in, as a stack holds it. The first one opens. */
export const authScreens = ['LoginScreen', 'RegisterScreen', 'PasswordRecoveryScreen', 'ChangePasswordScreen']
  .map((name) => ({ name: ext(name), component: (screens as Readonly<Record<string, Screen>>)[name]! }));
