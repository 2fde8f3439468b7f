import { getDeviceId } from '@mavlin/device';
import { keepSession } from '../session/keepSession';
import { credentials } from './credentials';
import { createUser } from './register';
import { cancelCompleteRegistrationTrigger } from './registrationReminder';
import { signIn, type SignIn } from './signIn';

/**
 * Stays the same until somebody is signed in with it: a try whose answer got lost may have made the
 * account, and the next one has to find it.
 */
let authorization: string | undefined;

/** An account without a word from the user. Nothing but the session leads back to it. */
export const registerAnonymously = (): SignIn => async (dispatch) => {
  authorization ??= credentials.anonymous(`${await getDeviceId()}-${new Date().toISOString()}`);

  const failure = await dispatch(
    createUser(authorization, { gdprConsentGiven: false, newsletterConsentGiven: false }),
  ).then(
    () => undefined,
    (reason: unknown) => reason,
  );

  // After a failure it may be there all the same.
  const answer = await dispatch(signIn(authorization)).catch((reason: unknown) => {
    throw failure ?? reason;
  });

  authorization = undefined;
  await dispatch(keepSession());
  dispatch(cancelCompleteRegistrationTrigger());

  return answer;
};
