import type { Thunk } from '@mavlin/core';
import { authenticate } from 'mavlin.auth';
import { blockUser } from '../state';
import { showWallFailure } from './failureToasts';

/**
 * Hides a member and all that she writes from the one who is signed in. Whoever isn't signs in
 * first: else nobody would know for whom.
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
