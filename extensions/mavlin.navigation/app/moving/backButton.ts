import { I18n, isAndroid } from '@mavlin/core';
import { exitApp, type BackListener } from '@mavlin/device';
import { Toast } from '@mavlin/ui';
import { ext } from '../ext';
import { NavigationStacks } from '../stacks/NavigationStacks';
import { leaveStack } from '../stacks/openStack';
import { getCurrentRoute, navigationRef } from './navigationRef';
import { isRouteOpen } from './routes';

/** How long after the message a second press leaves the app. */
const EXIT_MS = 3000;
let isAlertDisplayed = false;
let listeners: readonly BackListener[] = [];

/** The phone's back button, for screens that handle it themselves. */
export const BackHandlerAndroid = {
  displayAlert(): void {
    isAlertDisplayed = true;
    Toast.showInfo({ message: I18n.t(ext('androidExitMessage')) });

    setTimeout(() => {
      isAlertDisplayed = false;
    }, EXIT_MS);
  },
  isAlertDisplayed: (): boolean => isAlertDisplayed,
  exitApp,
  /** The last listener is called first. If it returns true, the others aren't called. */
  addListener(listener: BackListener): void {
    listeners = [listener, ...listeners];
  },
  removeListener(listener: BackListener): void {
    listeners = listeners.filter((one) => one !== listener);
  },
};

/**
 * Closes a registered stack whose first screen is in front. React Navigation would go to the first
 * tab, and not to the screen from which the stack was opened.
 */
function leaveStackInFront(): boolean {
  const stack =
    getCurrentRoute()?.params?.isFirstScreen &&
    NavigationStacks.getRegisteredStacks().find(({ name }) => isRouteOpen(name));
  if (stack) leaveStack(stack.name);
  return !!stack;
}

function goBackOneScreen(): boolean {
  const canGoBack = !!navigationRef.current?.canGoBack();
  if (canGoBack) navigationRef.current?.goBack();
  return canGoBack;
}

function warnBeforeExit(): boolean {
  if (!isAndroid || isAlertDisplayed) return false;
  BackHandlerAndroid.displayAlert();
  return true;
}

/** Returns whether the press was handled. If not, the phone closes the app. */
export const handleBackButton = (): boolean =>
  listeners.some((listener) => listener()) ||
  leaveStackInFront() ||
  goBackOneScreen() ||
  warnBeforeExit();
