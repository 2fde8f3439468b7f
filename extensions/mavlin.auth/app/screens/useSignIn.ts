import type { AppDispatch } from '@mavlin/core';
import { useOneAtATime } from 'mavlin.application';
import { useDispatch } from 'react-redux';
import type { SignIn } from '../services/signIn';
import { completeSignIn } from '../session/completeSignIn';

type Completion = Parameters<typeof completeSignIn>[0];

/** Signs in to the very end, also when the screen is gone by then. Rejects with what has failed. */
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
