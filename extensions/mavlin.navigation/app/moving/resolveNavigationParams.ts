import { getCurrentRoute } from './navigationRef';
import type { Route, RouteParams } from './types';

/**
 * Nobody looks further back than two screens; the whole chain would hold every record and callback
 * of the session.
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
 * Which route a screen type stands for here: the shortcut that the user is in may have chosen a
 * variant of that screen.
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
