import type { AppDispatch } from '@mavlin/core';
import { useOneAtATime } from 'mavlin.application';
import { useDispatch } from 'react-redux';
import type { SignIn } from '../services/signIn';
import { completeSignIn } from '../session/completeSignIn';

type Completion = Parameters<typeof completeSignIn>[0];

/**
 * Signs in and completes the sign-in, also when the screen unmounts meanwhile. Gives whether that
 * is in progress, and the function, which rejects when the sign-in fails.
 */
export function useSignIn(): readonly [
  boolean,
  (operation: SignIn, completion?: Completion) => Promise<void>,
] {
  const dispatch = useDispatch<AppDispatch>();
  const { isRunning: inProgress, run } = useOneAtATime();

  const signIn = (operation: SignIn, completion?: Completion) =>
    run(async () => {
      await dispatch(operation);
      dispatch(completeSignIn(completion));
    });

  return [inProgress, signIn];
}
