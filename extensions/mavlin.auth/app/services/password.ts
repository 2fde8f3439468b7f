import { create } from '@mavlin/vorsa-io';
import { ext } from '../ext';
import { mavlinApi } from './mavlinApi';

const request = (type: string, path: string, attributes: Readonly<Record<string, string>>) =>
  create(
    { schema: ext(type), request: { endpoint: mavlinApi.buildAuthUrl(`users/actions/${path}`) } },
    attributes,
  );

/** The service sends a code to that address, with which a new password can be set. */
export const sendVerificationCodeEmail = (email: string) =>
  request('user-forgot-password-actions', 'forgot-password', { email });

export const resetPassword = (code: string, email: string, newPassword: string) =>
  request('user-reset-password-actions', 'reset-password', { email, code, newPassword });

export const checkUsernameAvailability = (username: string) =>
  request('check-username-availability-actions', 'check-username-availability', { username });
