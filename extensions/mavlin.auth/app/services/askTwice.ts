import type { Thunk } from '@mavlin/core';
import type { RequestAction } from '@mavlin/vorsa-io';
import { isRefusal } from 'mavlin.application';

/**
 * Sends a request once more unless it is refused: signing in takes three of them in a row, and a bad
 * network seldom lets so many through. Only for what may be asked twice.
 */
export const askTwice =
  <Answer>(makeRequest: () => RequestAction<Answer>): Thunk<Promise<Answer>> =>
  (dispatch) =>
    dispatch(makeRequest()).catch((failure: unknown) => {
      if (isRefusal(failure)) throw failure;
      return dispatch(makeRequest());
    });
