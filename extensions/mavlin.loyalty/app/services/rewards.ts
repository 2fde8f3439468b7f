import type { AppState, Thunk } from '@mavlin/core';
import {
  find,
  getOne,
  inBackground,
  QUIET,
  REFERENCE_STATUS,
  type ResourceStatus,
} from '@mavlin/vorsa-io';
import type { ListRequest } from 'mavlin.cms';
import { useSelector } from 'react-redux';
import { getCardId, type LoyaltyReward } from '../state';
import { refreshCard, refreshCardState } from './card';

/**
 * Loads the rewards of a category, with what the user's card has collected toward them. Loads the
 * card first if necessary.
 */
export const fetchRewards =
  (schema: string, params: ListRequest): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const setListStatus = (payload: Partial<ResourceStatus>) =>
      dispatch({ type: REFERENCE_STATUS, meta: { schema, tag: '', params }, payload });

    if (!getCardId(getState())) {
      setListStatus({ busyStatus: 'busy', error: false });
      try {
        await dispatch(refreshCard());
      } catch {
        // Without this the list would show its spinner for ever.
        return setListStatus({ busyStatus: 'idle', error: true });
      }
    }

    inBackground(dispatch(refreshCardState({ [QUIET]: true })));

    return dispatch(
      find(schema, '', {
        ...params,
        query: { ...params.query, 'filter[card]': getCardId(getState()) },
      }),
    );
  };

/** The latest version of a reward: the screen may have been opened before the last stamp. */
export function useReward(given: LoyaltyReward): LoyaltyReward {
  const stored = useSelector((state: AppState) =>
    given.type ? getOne(given.id, state, given.type) : undefined,
  );
  return stored
    ? { ...given, ...stored, parentCategoryId: given.parentCategoryId, location: given.location }
    : given;
}
