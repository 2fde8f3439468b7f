import { getDeviceId } from '@mavlin/device';
import { keepSession } from '../session/keepSession';
import { credentials } from './credentials';
import { createUser } from './register';
import { cancelCompleteRegistrationTrigger } from './registrationReminder';
import { signIn, type SignIn } from './signIn';

/** An account without a word from the user. Nothing but the session leads back to it. */
export const registerAnonymously = (): SignIn => async (dispatch) => {
  const authorization = credentials.anonymous(`${await getDeviceId()}-${new Date().toISOString()}`);
  await dispatch(
    createUser(authorization, { gdprConsentGiven: false, newsletterConsentGiven: false }),
  );
  const answer = await dispatch(signIn(authorization));
  await dispatch(keepSession());
  dispatch(cancelCompleteRegistrationTrigger());

  return answer;
};
