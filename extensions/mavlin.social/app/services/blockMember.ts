import type { Thunk } from '@mavlin/core';
import { authenticate } from 'mavlin.auth';
import { blockUser } from '../state';
import { showWallFailure } from './failureToasts';

/**
 * Hides a member and her posts from the signed-in user. Others have to sign in first, since blocked
 * members are stored by account.
 */
export const blockMember =
  (legacyId: number, onBlocked?: () => void): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await dispatch(
        authenticate((user) => {
          dispatch(blockUser(legacyId, user.legacyId ?? ''));
          onBlocked?.();
        }),
      );
    } catch (failure) {
      showWallFailure(failure);
    }
  };
