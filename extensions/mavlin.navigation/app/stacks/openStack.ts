import { getCurrentRoute } from '../moving/navigationRef';
import { isRouteOpen, goBackFrom, returnToRoute } from '../moving/routes';
import { openRoute } from '../moving/operations';
import type { ParamsOf, Route, RouteParams, ScreenName } from '../moving/types';
import { MODAL } from '../constants';
import { getScreen } from '../tree/screenMap';
import { ModalScreens } from './ModalScreens';
import { NavigationStacks } from './NavigationStacks';

/** The route from which each stack was opened. Outdated when the stack is closed. */
const origins = new Map<string, Route | undefined>();

function open(name: string, screen: string | undefined, params: RouteParams): void {
  const wasOpen = isRouteOpen(name);
  const origin = getCurrentRoute();
  openRoute(name, { screen, params, pop: true });
  if (!wasOpen && isRouteOpen(name)) origins.set(name, origin);
}

/** Opens a registered stack, at its first screen unless another is named. */
export function openStack(name: string, params: RouteParams = {}, screen?: string): void {
  const stack = NavigationStacks.getRegisteredStacks().find(
    (registered) => registered.name === name,
  );
  if (!stack) throw new Error(`Stack with name ${name} is not registered`);
  open(name, screen ?? stack.navigatorOptions?.initialRouteName ?? stack.screens[0]?.name, params);
}

/**
 * Closes a stack by returning to the screen from which it was opened. If there is `onClose`, that is
 * called instead, and has to navigate itself.
 */
export function closeStack(
  name: string,
  onClose?: (stack: { name: string; previousRoute?: Route }) => void,
): void {
  if (!isRouteOpen(name)) return console.warn('Unable to find matching stack to close. Ignoring');
  const previousRoute = origins.get(name);
  origins.delete(name);
  if (onClose) return onClose({ name, previousRoute });

  // If the stack was opened from a modal screen, that is closed by now. Then this returns to the
  // screen from which the modal one was opened.
  const candidates = [previousRoute, previousRoute?.params?.previousRoute];
  const hasReturned = candidates.some((route) => route && returnToRoute(route.key));
  if (!hasReturned) goBackFrom(name);
}

/**
 * Goes back from the first screen of a stack: calls the `onBack` with which it was opened, or closes
 * the stack.
 */
export function leaveStack(name: string): void {
  const onBack = getCurrentRoute()?.params?.onBack;
  if (onBack) onBack();
  else closeStack(name);
}

/**
 * Opens a registered screen over the whole app. Use it for names that come from a service, a push
 * message or the configuration: an unknown one is logged, and nothing opens.
 */
export function openNamedScreen(name: string, params: RouteParams = {}): void {
  const registered = ModalScreens.getModalScreens().find((entry) => entry.name === name);
  if (registered?.component ?? (registered && getScreen(name))) open(MODAL, name, params);
  else console.warn(`Attempting to navigate to modal screen that is not registered: ${name}`);
}

/** Opens a registered screen over the whole app. */
export function openInModal<Name extends ScreenName>(screen: Name, params?: ParamsOf<Name>): void {
  openNamedScreen(screen, params as RouteParams | undefined);
}

/** Closes all modal screens. */
export const closeModal = (): void => {
  closeStack(MODAL);
};
