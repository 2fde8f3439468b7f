import { notificationTriggers, type Thunk } from '@mavlin/core';
import { ext } from '../ext';
import { getAccessToken } from '../state';

/** The trigger of a notification for users who have left the app without an account. */
export const COMPLETE_REGISTRATION_TRIGGER = ext('complete-registration');

export const triggerCompleteRegistration = (): Thunk => (dispatch, getState) => {
  // The token, and not the user: offline she may not be loaded yet.
  if (getAccessToken(getState())) return;
  dispatch(notificationTriggers.triggerOccured(COMPLETE_REGISTRATION_TRIGGER));
};

export const cancelCompleteRegistrationTrigger = () =>
  notificationTriggers.triggerCanceled(COMPLETE_REGISTRATION_TRIGGER);
