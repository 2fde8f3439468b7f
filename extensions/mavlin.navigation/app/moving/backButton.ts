import { I18n, isAndroid } from '@mavlin/core';
import { exitApp, type BackListener } from '@mavlin/device';
import { Toast } from '@mavlin/ui';
import { ext } from '../ext';
import { NavigationStacks } from '../stacks/NavigationStacks';
import { leaveStack } from '../stacks/openStack';
import { getCurrentRoute, navigationRef } from './navigationRef';
import { isRouteOpen } from './routes';

/** For so long a second press leaves the app. */
const NOTICE = 3000;
let isAlertDisplayed = false;
let listeners: readonly BackListener[] = [];

/** The back button, for screens that answer it themselves. */
export const BackHandlerAndroid = {
  displayAlert(): void {
    isAlertDisplayed = true;
    Toast.showInfo({ message: I18n.t(ext('androidExitMessage')) });

    setTimeout(() => {
      isAlertDisplayed = false;
    }, NOTICE);
  },
  isAlertDisplayed: (): boolean => isAlertDisplayed,
  exitApp,
  /** The last one added is asked first. One that returns true has dealt with the press. */
  addListener(listener: BackListener): void {
    listeners = [listener, ...listeners];
  },
  removeListener(listener: BackListener): void {
    listeners = listeners.filter((one) => one !== listener);
  },
};

/**
 * A stack among the tabs has nothing below it: it is left for the screen that opened it, not for
 * the first tab.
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

function askBeforeLeaving(): boolean {
  if (!isAndroid || isAlertDisplayed) return false;
  BackHandlerAndroid.displayAlert();
  return true;
}

/** A press that nobody answers leaves the app. */
export const answerBackButton = (): boolean =>
  listeners.some((listener) => listener()) ||
  leaveStackInFront() ||
  goBackOneScreen() ||
  askBeforeLeaving();
