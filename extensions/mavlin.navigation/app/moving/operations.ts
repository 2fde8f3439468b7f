import { showRoute } from './routes';
import { resolveNavigationParams } from './resolveNavigationParams';
import type { ParamsOf, RouteParams, ScreenName } from './types';
import { withDebounce } from './withDebounce';

type Move = (name: string, params: RouteParams) => void;

interface StackNavigation {
  push?: Move;
  replace?: Move;
  getParent?: () => StackNavigation | undefined;
}

/**
 * Opens a screen, a shortcut or a stack, in whichever navigator it is. A shortcut or stack that is
 * already open comes to the front.
 */
export function openRoute(target: string, params?: RouteParams): void {
  const { resolvedScreen, routeParams } = resolveNavigationParams(target, params);

  withDebounce(target, () => {
    showRoute(resolvedScreen, routeParams);
  });
}

/** Opens a screen, in whichever navigator it is. */
export function navigateTo<Name extends ScreenName>(screen: Name, params?: ParamsOf<Name>): void {
  openRoute(screen, params as RouteParams | undefined);
}

/** The method of the nearest stack. Top tabs have none, so there it is that of the stack around. */
const findMethod = (
  operation: 'push' | 'replace',
  navigation: StackNavigation | undefined,
): Move | undefined =>
  navigation && (navigation[operation] ?? findMethod(operation, navigation.getParent?.()));

function move(
  operation: 'push' | 'replace',
  navigation: object | undefined,
  target: string,
  params: object | undefined,
): void {
  if (!navigation || typeof navigation !== 'object') {
    return console.warn("'navigation' param is missing.");
  }

  const run = findMethod(operation, navigation);
  if (!run) {
    return console.warn(`You are trying to use ${operation} function on non-stack navigator`);
  }

  const { resolvedScreen, routeParams } = resolveNavigationParams(
    target,
    params as RouteParams | undefined,
  );

  withDebounce(target, () => {
    run(resolvedScreen, routeParams);
  });
}

/** Opens a screen on the stack of the calling screen, even if one of that name is already open. */
export function push<Name extends ScreenName>(
  navigation: object | undefined,
  screen: Name,
  params?: ParamsOf<Name>,
): void {
  move('push', navigation, screen, params);
}

/** Opens a screen in place of the one in front. */
export function replace<Name extends ScreenName>(
  navigation: object | undefined,
  screen: Name,
  params?: ParamsOf<Name>,
): void {
  move('replace', navigation, screen, params);
}
