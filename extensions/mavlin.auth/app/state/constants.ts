import { ext } from '../ext';

export const USER_SCHEMA = 'mavlin.core.users';
export const AUTH_TOKEN_SCHEMA = ext('tokens');
/** The tag of the one who is signed in, and her id in requests. */
export const ME = 'me';
