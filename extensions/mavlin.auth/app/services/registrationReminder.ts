import { notificationTriggers, type Thunk } from '@mavlin/core';
import { ext } from '../ext';
import { getAccessToken } from '../state';

/** Reminds who has left without an account that there is one to be had. */
export const COMPLETE_REGISTRATION_TRIGGER = ext('complete-registration');

export const triggerCompleteRegistration = (): Thunk => (dispatch, getState) => {
  // A token is enough: offline the user may not be known yet.
  if (getAccessToken(getState())) return;
  dispatch(notificationTriggers.triggerOccured(COMPLETE_REGISTRATION_TRIGGER));
};

export const cancelCompleteRegistrationTrigger = () =>
  notificationTriggers.triggerCanceled(COMPLETE_REGISTRATION_TRIGGER);
