import { getDeviceId } from '@mavlin/device';
import { doOnce } from 'mavlin.application';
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

  const proof = authorization;
  const enter = () => dispatch(signIn(proof));

  const answer = await doOnce({
    send: async () => {
      await dispatch(createUser(proof, { gdprConsentGiven: false, newsletterConsentGiven: false }));
      return enter();
    },
    findResult: enter,
  });

  authorization = undefined;
  await dispatch(keepSession());
  dispatch(cancelCompleteRegistrationTrigger());

  return answer;
};
