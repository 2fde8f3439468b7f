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
 * Opens a screen, a shortcut or a stack, wherever it stands. A shortcut or a stack that is open
 * already comes back to the front.
 */
export function openRoute(target: string, params?: RouteParams): void {
  const { resolvedScreen, routeParams } = resolveNavigationParams(target, params);

  withDebounce(target, () => {
    showRoute(resolvedScreen, routeParams);
  });
}

/** Opens a screen, wherever it stands. */
export function navigateTo<Name extends ScreenName>(screen: Name, params?: ParamsOf<Name>): void {
  openRoute(screen, params as RouteParams | undefined);
}

// The screens of top tabs stand in no stack of their own: the one around the tabs takes them.
const nearest = (
  operation: 'push' | 'replace',
  navigation: StackNavigation | undefined,
): Move | undefined =>
  navigation && (navigation[operation] ?? nearest(operation, navigation.getParent?.()));

function move(
  operation: 'push' | 'replace',
  navigation: object | undefined,
  target: string,
  params: object | undefined,
): void {
  if (!navigation || typeof navigation !== 'object') {
    return console.warn("'navigation' param is missing.");
  }

  const run = nearest(operation, navigation);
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

/**
 * Opens one more screen on the stack of the calling screen, also when a screen of that name is
 * already open.
 */
export function push<Name extends ScreenName>(
  navigation: object | undefined,
  screen: Name,
  params?: ParamsOf<Name>,
): void {
  move('push', navigation, screen, params);
}

/** The same, in place of the screen in front. */
export function replace<Name extends ScreenName>(
  navigation: object | undefined,
  screen: Name,
  params?: ParamsOf<Name>,
): void {
  move('replace', navigation, screen, params);
}
