import { useState } from 'react';
import type { AppDispatch, Thunk } from '@mavlin/core';
import { alert, announce } from '@mavlin/device';
import { authenticate } from 'mavlin.auth';
import { useDispatch } from 'react-redux';
import { text } from '../../texts';

export interface Posting {
  readonly isPosting: boolean;
  post(send: Thunk<Promise<unknown>>, onPosted: () => void, onFailed: () => void): Promise<void>;
}

/**
 * Sends what has been written, once its writer is signed in. Only `onPosted` may take the text
 * away: until then it could be all there is.
 */
export function usePosting(failure: () => string): Posting {
  const dispatch = useDispatch<AppDispatch>();
  const [isPosting, setPosting] = useState(false);

  const post: Posting['post'] = async (send, onPosted, onFailed) => {
    const fail = () => {
      onFailed();
      alert(failure());
    };

    const sendNow = async () => {
      // Once more: while she signed in first, nothing was being sent.
      setPosting(true);
      try {
        await dispatch(send);
        onPosted();
        announce(text('postedMessage'));
      } catch {
        fail();
      }

      setPosting(false);
    };

    setPosting(true);
    try {
      await dispatch(authenticate(sendNow));
    } catch {
      fail();
    }

    setPosting(false);
  };

  return { isPosting, post };
}
