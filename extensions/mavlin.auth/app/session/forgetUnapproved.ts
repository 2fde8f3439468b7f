import type { Thunk } from '@mavlin/core';
import { clearAuthState, getUser } from '../state';
import { clearSession } from './storedSession';

/** Who is asked to sign in is nobody yet: neither one whose account waits for approval. */
export const forgetUnapproved = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const user = getUser(getState());
  if (!user || user.approved) return;
  dispatch(clearAuthState());
  await clearSession();
};
