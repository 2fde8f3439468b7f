/**
 * Marks a screen: true asks for a registered user, false opens it to everybody, whatever the
 * settings say.
 */
export const loginRequired = <Screen extends object>(
  screen: Screen,
  required = true,
): Screen & { loginRequired: boolean } => Object.assign(screen, { loginRequired: required });
