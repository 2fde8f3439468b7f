import type { AppState, Thunk } from '@mavlin/core';

/** Who asks for it while it runs gets the same answer: it doesn't begin a second time. */
export function runOnce<Answer>(work: Thunk<Promise<Answer>>): () => Thunk<Promise<Answer>> {
  /** Of each store, by what reads it. */
  const running = new WeakMap<() => AppState, Promise<Answer>>();

  return () => (dispatch, getState) => {
    const answer =
      running.get(getState) ??
      dispatch(work).finally(() => {
        running.delete(getState);
      });
    running.set(getState, answer);

    return answer;
  };
}
