import type { AppState, Thunk } from '@mavlin/core';

/**
 * Wraps a thunk so that it never runs twice at the same time: whoever dispatches it while it runs
 * gets the promise of the first call.
 */
export function dedupeConcurrent<Result>(
  work: Thunk<Promise<Result>>,
): () => Thunk<Promise<Result>> {
  /** One for each store, by its `getState`. */
  const running = new WeakMap<() => AppState, Promise<Result>>();

  return () => (dispatch, getState) => {
    const result =
      running.get(getState) ??
      dispatch(work).finally(() => {
        running.delete(getState);
      });
    running.set(getState, result);

    return result;
  };
}
