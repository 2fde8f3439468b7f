import type { AppDispatch, Thunk } from '@mavlin/core';
import { alert, announce } from '@mavlin/device';
import { useOneAtATime } from 'mavlin.application';
import { authenticate } from 'mavlin.auth';
import { useDispatch } from 'react-redux';
import { text } from '../../texts';

export interface Posting {
  readonly isPosting: boolean;
  post(send: Thunk<Promise<unknown>>, onPosted: () => void): void;
}

/** Sends what has been written, once its writer is signed in. */
export function usePosting(failure: () => string): Posting {
  const dispatch = useDispatch<AppDispatch>();
  // Who has to sign in first may take her time, or turn back: until then nothing is being sent.
  const signingIn = useOneAtATime();
  const sending = useOneAtATime();

  const tellFailure = () => {
    alert(failure());
  };

  const post: Posting['post'] = (send, onPosted) => {
    const sendNow = () =>
      sending
        .run(async () => {
          await dispatch(send);
          onPosted();
          announce(text('postedMessage'));
        })
        .catch(tellFailure);

    signingIn.run(async () => dispatch(authenticate(sendNow))).catch(tellFailure);
  };

  return { isPosting: signingIn.isRunning || sending.isRunning, post };
}
