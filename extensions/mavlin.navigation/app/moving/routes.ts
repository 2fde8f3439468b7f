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

/** One navigator on the way to a route, and which of its routes leads there. */
interface Step {
  state: SomeState;
  index: number;
}

const getRootState = (): SomeState | undefined => navigationRef.current?.getRootState();

const frontOf = ({ routes, index }: SomeState): SomeRoute | undefined =>
  routes[index ?? routes.length - 1];

/** The way from the outermost navigator down to the first route that fits. */
function findWay(
  fits: (route: SomeRoute) => boolean,
  state = getRootState(),
): readonly Step[] | undefined {
  for (const [index, route] of (state?.routes ?? []).entries()) {
    if (fits(route)) return [{ state: state!, index }];
    const below = route.state && findWay(fits, route.state);
    if (below) return [{ state: state!, index }, ...below];
  }

  return undefined;
}

const isInFront = ({ state, index }: Step): boolean => frontOf(state) === state.routes[index];

/** Whether the stack of that name is open. A modal screen above it doesn't close it. */
export function isRouteOpen(name: string): boolean {
  const way = findWay((route) => route.name === name);
  return !!way && way.slice(1).every(isInFront);
}

const listNavigators = (state: SomeState): readonly SomeState[] => [
  state,
  ...state.routes.flatMap((route) => (route.state ? listNavigators(route.state) : [])),
];

/**
 * The navigator that has a route of that name: the nearest around the screen in front, else any.
 */
function findNavigator(name: string): SomeState | undefined {
  const root = getRootState();
  const around: SomeState[] = [];
  for (let state = root; state; state = frontOf(state)?.state) around.unshift(state);
  return [...around, ...(root ? listNavigators(root) : [])].find(({ routeNames }) =>
    routeNames?.includes(name),
  );
}

/** Whether the navigators that are rendered know a route of that name. */
export const hasRoute = (name: string): boolean => !!findNavigator(name);

/**
 * Opens the route of that name. A stack that is open already comes back, and what lies above it
 * goes; for screens see `getRouteId`.
 */
export function showRoute(name: string, params?: RouteParams): void {
  if (!navigationRef.current) return;
  const target = findNavigator(name)?.key;
  if (target) {
    navigationRef.current.dispatch({
      ...CommonActions.navigate(name, params, { pop: true }),
      target,
    });
  } else {
    console.warn(`No screen, shortcut or stack is named ${name}: nothing opens.`);
  }
}

/**
 * Brings a stack that is open already to the front, at its first screen. False when it is not open.
 */
export function showFirstScreen(name: string): boolean {
  const step = findWay((route) => route.name === name)?.at(-1);
  const stack = step?.state.routes[step.index]?.state;
  if (stack?.type === 'stack' && stack.routes.length > 1) {
    navigationRef.current?.dispatch({ ...StackActions.popToTop(), target: stack.key });
  }

  if (stack) showRoute(name);

  return !!stack;
}

/** Returns to a route just as it was left. False when it is gone. */
export function returnToRoute(key: string): boolean {
  const way = findWay((route) => route.key === key);
  for (const step of way ?? []) {
    if (isInFront(step)) continue;
    const { state, index } = step;
    const action =
      state.type === 'stack'
        ? StackActions.pop(state.routes.length - 1 - index)
        : TabActions.jumpTo(state.routes[index]!.name);
    navigationRef.current?.dispatch({ ...action, target: state.key });
  }

  return !!way;
}

/** Goes back in the navigator that holds the route of that name. */
export function goBackFrom(name: string): void {
  const target = findWay((route) => route.name === name)?.at(-1)?.state.key;
  if (target) navigationRef.current?.dispatch({ ...CommonActions.goBack(), target });
}
