import { toLatinDigits } from '@mavlin/core';
import type { FormErrors } from './useForm';

/**
 * An e-mail address or a username as the service knows it: in Latin digits, and without what she
 * can't see, such as the space that keyboards add after a word that they complete, and the marks that
 * come along with an address copied from an Arabic text.
 */
export const cleanName = (typed: string): string =>
  toLatinDigits(typed.replace(/\p{Cf}/gu, '')).trim();

/** Only a rough check: one "@", no spaces, and a dot in the domain. */
export const isEmail = (text: string): boolean => /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(text);

export const isPassword = (text: string): boolean => text.length >= 6;

// Other members mention her by it in their posts, so it has no spaces and no capitals.
const isUsername = (text: string): boolean =>
  /^[a-zA-Z]+\w{2,63}$/.test(text) && text === text.toLowerCase();

/** The errors in the fields of a new account. */
export const checkAccount = ({
  email,
  username,
  password,
}: Readonly<Record<'email' | 'username' | 'password', string>>): FormErrors<
  'email' | 'username' | 'password'
> => ({
  email: !isEmail(email) && 'SIGNUP_EMAIL_INVALID',
  username: !isUsername(username) && 'SIGNUP_USERNAME_INVALID',
  password: !isPassword(password) && 'SIGNUP_PASSWORD_INVALID',
});
