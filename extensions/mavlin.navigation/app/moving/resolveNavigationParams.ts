import { getCurrentRoute } from './navigationRef';
import type { Route, RouteParams } from './types';

/**
 * Limits the chain of previous routes, since no screen looks further back. The whole chain would keep
 * the parameters of every screen of the session in memory.
 */
function withTwoLevels(route: Route | undefined, levels = 2): Route | undefined {
  if (!route?.params?.previousRoute) return route;
  const { previousRoute, ...params } = route.params;
  return {
    ...route,
    params:
      levels > 1 ? { ...params, previousRoute: withTwoLevels(previousRoute, levels - 1) } : params,
  };
}

/**
 * Finds the route that a type of screen stands for, since the current shortcut may use a variant of
 * that screen. Also adds the common parameters.
 */
export function resolveNavigationParams(
  target: string,
  params?: RouteParams,
): { resolvedScreen: string; routeParams: RouteParams } {
  const current = getCurrentRoute();
  const previousRoute = withTwoLevels(current);
  const shortcut = current?.params?.shortcut ?? params?.shortcut;
  const variant = shortcut?.screens.find(({ canonicalType }) => canonicalType === target);
  const resolvedScreen = variant?.canonicalName ?? target;

  if (!params) return { resolvedScreen, routeParams: { previousRoute } };
  if ('params' in params) {
    return {
      resolvedScreen,
      routeParams: { ...params, params: { ...params.params, previousRoute } },
    };
  }

  const screenSettings = variant?.settings ?? params.screenSettings ?? {};

  return { resolvedScreen, routeParams: { ...params, previousRoute, screenSettings } };
}
