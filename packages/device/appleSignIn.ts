import {
  AppleAuthenticationCredentialState as State,
  AppleAuthenticationScope as Scope,
  getCredentialStateAsync,
  signInAsync,
} from 'expo-apple-authentication';
import { platform } from './platform';
import type { AppleFailure, AppleSignIn } from './types';

const FAILURES: Readonly<Record<string, AppleFailure | undefined>> = {
  ERR_REQUEST_CANCELED: 'canceled',
  ERR_REQUEST_FAILED: 'failed',
  ERR_INVALID_RESPONSE: 'invalidResponse',
  ERR_REQUEST_NOT_HANDLED: 'notHandled',
};

export const appleSignIn: AppleSignIn = {
  isAvailable: platform === 'ios',
  async request() {
    try {
      const { user, identityToken, fullName } = await signInAsync({
        requestedScopes: [Scope.EMAIL, Scope.FULL_NAME],
      });
      return {
        user,
        identityToken: identityToken!,
        firstName: fullName?.givenName ?? undefined,
        lastName: fullName?.familyName ?? undefined,
      };
    } catch (cause) {
      throw Object.assign(new Error('The sign-in with Apple has failed.', { cause }), {
        code: FAILURES[(cause as { code?: string }).code ?? ''],
      });
    }
  },
  isAuthorized: async (user) => (await getCredentialStateAsync(user)) === State.AUTHORIZED,
};
