import { getDeviceId } from '@mavlin/device';
import { getAccessToken, getUser } from '../state';
import { saveSession } from '../session/storedSession';
import { credentials } from './credentials';
import { createUser } from './register';
import { cancelCompleteRegistrationTrigger } from './registrationJourney';
import { signIn, type SignIn } from './signIn';

/** An account without a word from the user. Nothing but the session leads back to it. */
export const registerAnonymously = (): SignIn => async (dispatch, getState) => {
  const authorization = credentials.anonymous(`${await getDeviceId()}-${new Date().toISOString()}`);
  await dispatch(createUser(authorization, { gdprConsentGiven: false, newsletterConsentGiven: false }));
  const answer = await dispatch(signIn(authorization));
  await saveSession({ access_token: getAccessToken(getState()), user: getUser(getState()) });
  dispatch(cancelCompleteRegistrationTrigger());
  return answer;
};
