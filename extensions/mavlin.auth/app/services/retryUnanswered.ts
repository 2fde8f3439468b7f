import type { Thunk } from '@mavlin/core';
import type { RequestAction } from '@mavlin/vorsa-io';
import { isUnanswered } from 'mavlin.application';

/**
 * Sends a request once more when no answer comes: signing in takes three of them in a row, and a bad
 * network seldom lets so many through. Only for what may be asked twice.
 */
export const retryUnanswered =
  <Answer>(makeRequest: () => RequestAction<Answer>): Thunk<Promise<Answer>> =>
  (dispatch) =>
    dispatch(makeRequest()).catch((failure: unknown) => {
      if (!isUnanswered(failure)) throw failure;
      return dispatch(makeRequest());
    });
