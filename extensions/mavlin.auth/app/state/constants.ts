import { ext } from '../ext';

export const LOGIN = ext('LOGIN');
export const REGISTER = ext('REGISTER');
// Other extensions may know the value as it has always been written.
export const LOGIN_INITIALIZED = ext('LOGIN_INITALIZED');
export const AUTHENTICATE_LIMITED = ext('AUTHENTICATE_LIMITED');
export const LOGOUT = ext('LOGOUT');
export const CLEAR_AUTH_STATE = ext('CLEAR_AUTH_STATE');
export const RESTORE_SESSION = ext('RESTORE_SESSION');
export const SET_ACCESS_TOKEN = ext('SET_ACCESS_TOKEN');

export const USER_SCHEMA = 'mavlin.core.users';
export const AUTH_TOKEN_SCHEMA = ext('tokens');
/** The tag of the one who is signed in, and her id in requests. */
export const ME = 'me';
