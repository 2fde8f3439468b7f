import { ext } from '../ext';

export const USER_SCHEMA = 'mavlin.core.users';
export const AUTH_TOKEN_SCHEMA = ext('tokens');
/** The tag of the signed-in user in the resource store, and her id in requests. */
export const ME = 'me';
