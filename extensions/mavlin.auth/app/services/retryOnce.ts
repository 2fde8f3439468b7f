import type { Thunk } from '@mavlin/core';
import type { RequestAction } from '@mavlin/vorsa-io';
import { isRefusal } from 'mavlin.application';

/**
 * Repeats a failed request once, unless the service has refused it. Signing in takes three requests
 * in a row, and on a bad network they seldom all succeed. Only for requests that are safe to
 * repeat.
 */
export const retryOnce =
  <Response>(
    makeRequest: () => RequestAction<Response>,
    isStillNeeded = () => true,
  ): Thunk<Promise<Response>> =>
  (dispatch) =>
    dispatch(makeRequest()).catch((failure: unknown) => {
      if (isRefusal(failure) || !isStillNeeded()) throw failure;
      return dispatch(makeRequest());
    });
