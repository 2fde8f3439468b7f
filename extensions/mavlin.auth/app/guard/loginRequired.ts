/**
 * Marks a screen: with true it needs a registered user, with false it is open to everybody,
 * whatever the settings say.
 */
export const loginRequired = <Screen extends object>(
  screen: Screen,
  required = true,
): Screen & { loginRequired: boolean } => Object.assign(screen, { loginRequired: required });
