import type { FormErrors } from './useForm';

/** One "@", no blanks, a dot in the domain: only a mail can tell more. */
export const isEmail = (text: string): boolean => /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(text);

export const isPassword = (text: string): boolean => text.length >= 6;

// Others name her by it in their posts.
const isUsername = (text: string): boolean =>
  /^[a-zA-Z]+\w{2,63}$/.test(text) && text === text.toLowerCase();

/** What is wrong with the account that somebody wants. */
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
