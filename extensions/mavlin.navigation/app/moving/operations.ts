import { showRoute } from './routes';
import { resolveNavigationParams } from './resolveNavigationParams';
import type { RouteParams } from './types';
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
export function navigateTo(target: string, params?: RouteParams): void {
  const { resolvedScreen, routeParams } = resolveNavigationParams(target, params);

  withDebounce(target, () => {
    showRoute(resolvedScreen, routeParams);
  });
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
  params?: RouteParams,
): void {
  if (!navigation || typeof navigation !== 'object') {
    return console.warn("'navigation' param is missing.");
  }

  const run = nearest(operation, navigation);
  if (!run) {
    return console.warn(`You are trying to use ${operation} function on non-stack navigator`);
  }

  const { resolvedScreen, routeParams } = resolveNavigationParams(target, params);

  withDebounce(target, () => {
    run(resolvedScreen, routeParams);
  });
}

/**
 * Opens one more screen on the stack of the calling screen, also when a screen of that name is
 * already open.
 */
export const push = (
  navigation: object | undefined,
  target: string,
  params?: RouteParams,
): void => {
  move('push', navigation, target, params);
};

/** The same, in place of the screen in front. */
export const replace = (
  navigation: object | undefined,
  target: string,
  params?: RouteParams,
): void => {
  move('replace', navigation, target, params);
};
