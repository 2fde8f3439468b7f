import { journeys, type Thunk } from '@mavlin/core';
import { ext } from '../ext';
import { getAccessToken } from '../state';

/** Reminds who has left without an account that there is one to be had. */
export const COMPLETE_REGISTRATION_TRIGGER = ext('complete-registration');

// A token is enough: offline the user may not be known yet.
export const triggerCompleteRegistration = (): Thunk => (dispatch, getState) => {
  if (!getAccessToken(getState())) dispatch(journeys.triggerOccured(COMPLETE_REGISTRATION_TRIGGER));
};

export const cancelCompleteRegistrationTrigger = () =>
  journeys.triggerCanceled(COMPLETE_REGISTRATION_TRIGGER);
