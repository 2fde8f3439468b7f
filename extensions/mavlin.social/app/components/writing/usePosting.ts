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

/**
 * Posts a status or comment, after signing the user in if necessary. `getFailureMessage` returns the message
 * for a failed request.
 */
export function usePosting(getFailureMessage: () => string): Posting {
  const dispatch = useDispatch<AppDispatch>();
  // Separate from `sending`, since the user may cancel the sign-in.
  const signingIn = useOneAtATime();
  const sending = useOneAtATime();

  const showFailure = () => {
    alert(getFailureMessage());
  };

  const post: Posting['post'] = (send, onPosted) => {
    const sendNow = () =>
      sending
        .run(async () => {
          await dispatch(send);
          onPosted();
          announce(text('postedMessage'));
        })
        .catch(showFailure);

    signingIn.run(async () => dispatch(authenticate(sendNow))).catch(showFailure);
  };

  return { isPosting: signingIn.isRunning || sending.isRunning, post };
}
