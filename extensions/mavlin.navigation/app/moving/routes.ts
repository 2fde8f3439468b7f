import {
  CommonActions,
  StackActions,
  TabActions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import type { RouteParams } from './types';

type SomeState = NavigationState | PartialState<NavigationState>;
type SomeRoute = SomeState['routes'][number];

/** A navigator on the path to a route, and the index of its route that contains the next one. */
interface Step {
  state: SomeState;
  index: number;
}

const getRootState = (): SomeState | undefined => navigationRef.current?.getRootState();

const getFrontRoute = ({ routes, index }: SomeState): SomeRoute | undefined =>
  routes[index ?? routes.length - 1];

/** The path from the outermost navigator to the first matching route. */
function findPath(
  matches: (route: SomeRoute) => boolean,
  state = getRootState(),
): readonly Step[] | undefined {
  for (const [index, route] of (state?.routes ?? []).entries()) {
    if (matches(route)) return [{ state: state!, index }];
    const innerPath = route.state && findPath(matches, route.state);
    if (innerPath) return [{ state: state!, index }, ...innerPath];
  }

  return undefined;
}

const isInFront = ({ state, index }: Step): boolean => getFrontRoute(state) === state.routes[index];

/** Whether the stack of that name is open. It may be covered by modal screens. */
export function isRouteOpen(name: string): boolean {
  const path = findPath((route) => route.name === name);
  // The first step leads to the app or to the modal screens over it.
  return !!path && path.slice(1).every(isInFront);
}

const listNavigators = (state: SomeState): readonly SomeState[] => [
  state,
  ...state.routes.flatMap((route) => (route.state ? listNavigators(route.state) : [])),
];

/**
 * The navigator that has a route of that name: preferably the nearest one around the screen in
 * front, else any that is rendered.
 */
function findNavigator(name: string): SomeState | undefined {
  const root = getRootState();
  const aroundScreen: SomeState[] = [];
  for (let state = root; state; state = getFrontRoute(state)?.state) aroundScreen.unshift(state);

  const all = root ? listNavigators(root) : [];
  return [...aroundScreen, ...all].find(({ routeNames }) => routeNames?.includes(name));
}

/** Whether any navigator that is rendered has a route of that name. */
export const hasRoute = (name: string): boolean => !!findNavigator(name);

/**
 * Opens the route of that name. If it is a stack that is already open, everything above it is
 * closed instead. For screens, `getRouteId` decides whether that happens.
 */
export function showRoute(name: string, params?: RouteParams): void {
  if (!navigationRef.current) return;

  const target = findNavigator(name)?.key;
  if (!target) {
    console.warn(`No screen, shortcut or stack is named ${name}: nothing opens.`);
    return;
  }

  navigationRef.current.dispatch({
    ...CommonActions.navigate(name, params, { pop: true }),
    target,
  });
}

/** Brings an open stack to the front, at its first screen. Returns whether the stack was open. */
export function showFirstScreen(name: string): boolean {
  const step = findPath((route) => route.name === name)?.at(-1);
  const stack = step?.state.routes[step.index]?.state;
  if (stack?.type === 'stack' && stack.routes.length > 1) {
    navigationRef.current?.dispatch({ ...StackActions.popToTop(), target: stack.key });
  }

  if (stack) showRoute(name);

  return !!stack;
}

/** Returns to a screen as the user has left it. Returns false if it is no longer open. */
export function returnToRoute(key: string): boolean {
  const path = findPath((route) => route.key === key);

  for (const step of path ?? []) {
    if (isInFront(step)) continue;
    const { state, index } = step;
    const action =
      state.type === 'stack'
        ? StackActions.pop(state.routes.length - 1 - index)
        : TabActions.jumpTo(state.routes[index]!.name);
    navigationRef.current?.dispatch({ ...action, target: state.key });
  }

  return !!path;
}

/** Goes back in the navigator that has the route of that name. */
export function goBackFrom(name: string): void {
  const target = findPath((route) => route.name === name)?.at(-1)?.state.key;
  if (target) navigationRef.current?.dispatch({ ...CommonActions.goBack(), target });
}
