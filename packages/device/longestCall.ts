/**
 * A phone doesn't say whether the user has resumed a sound or the end of a call. If the app wanted
 * the sound to stop longer ago than this, it was the user.
 */
export const LONGEST_CALL_MS = 60 * 60_000;
