import type { AppState } from '../state';

type Follow = (there: never) => unknown;

const followers = new Map<string, Follow>();

/**
 * For a slice on which more hangs than the state, as texts do on the language: when another page of
 * the app has written it, the action that `follow` gives brings it about here.
 */
export const followOtherPages = <Name extends keyof AppState>(
  name: Name,
  follow: (there: AppState[Name]) => unknown,
): void => {
  followers.set(name, follow);
};

/** The action, or nothing for a slice that is simply taken over. */
export const followingAction = (name: string, there: unknown): unknown =>
  followers.get(name)?.(there as never);
