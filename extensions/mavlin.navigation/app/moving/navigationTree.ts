import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { navigationRef } from './navigationRef';

type SomeState = NavigationState | PartialState<NavigationState>;
type SomeRoute = SomeState['routes'][number];
/** One navigator on the way to a route, and which of its routes leads there. */
interface Step { state: SomeState; index: number }

/** The way from the outermost navigator down to the first route that fits. */
function findWay(fits: (route: SomeRoute) => boolean, state: SomeState | undefined = navigationRef.current?.getRootState()): readonly Step[] | undefined {
  for (const [index, route] of (state?.routes ?? []).entries()) {
    if (fits(route)) return [{ state: state!, index }];
    const below = route.state && findWay(fits, route.state);
    if (below) return [{ state: state!, index }, ...below];
  }
  return undefined;
}

const isInFront = ({ state, index }: Step): boolean => (state.index ?? 0) === index;

/** Whether the stack of that name is open. A modal screen above it doesn't close it. */
export function isOpen(name: string): boolean {
  const way = findWay((route) => route.name === name);
  return !!way && way.slice(1).every(isInFront);
}

/** Brings a route back to the front just as it was left, and drops what lies above it. False when it is gone. */
export function returnTo(key: string): boolean {
  const way = findWay((route) => route.key === key);
  for (const step of way ?? []) {
    if (isInFront(step)) continue;
    const { state, index } = step;
    const target = state.key;
    if (state.type === 'stack') navigationRef.current?.dispatch({ type: 'POP', payload: { count: (state.index ?? 0) - index }, target });
    else navigationRef.current?.dispatch({ type: 'JUMP_TO', payload: { name: state.routes[index]!.name }, target });
  }
  return !!way;
}

/** Goes back in the navigator that holds the route of that name. */
export function leave(name: string): void {
  const holder = findWay((route) => route.name === name)?.at(-1)?.state;
  if (holder) navigationRef.current?.dispatch({ ...CommonActions.goBack(), target: holder.key });
}
