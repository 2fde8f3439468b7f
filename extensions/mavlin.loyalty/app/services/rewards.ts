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
 * Loads the rewards of a category, with what the user's card has collected toward them; first the
 * card, where it is not known yet.
 */
export const fetchRewards =
  (schema: string, params: ListRequest): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const tell = (payload: Partial<ResourceStatus>) =>
      dispatch({ type: REFERENCE_STATUS, meta: { schema, tag: '', params }, payload });
    if (!getCardId(getState())) {
      tell({ busyStatus: 'busy', error: false });
      try {
        await dispatch(refreshCard());
      } catch {
        // The list would wait for ever.
        return tell({ busyStatus: 'idle', error: true });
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

/** A reward as it was last loaded: a screen may have been opened before the last stamp. */
export function useReward(given: LoyaltyReward): LoyaltyReward {
  const stored = useSelector((state: AppState) =>
    given.type ? getOne(given.id, state, given.type) : undefined,
  );
  return stored
    ? { ...given, ...stored, parentCategoryId: given.parentCategoryId, location: given.location }
    : given;
}
