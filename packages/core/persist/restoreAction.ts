import { createAction } from '@reduxjs/toolkit';

/** Slices of the state by name. */
export type Slices = Readonly<Record<string, unknown>>;

/** Brings back the saved slices when the app starts. */
export const restoreState = createAction('mavlin.persist.REHYDRATE', (saved: Slices) => ({
  payload: saved,
}));

export type RestoreAction = ReturnType<typeof restoreState>;

/**
 * Follows `restoreState` within the same change of the store, so that reducers can complete what
 * was restored: a saved list lacks its status. Its payload is the whole restored state.
 */
export const stateRestored = createAction<Slices>('mavlin.persist.REHYDRATED');

interface RemoteUpdate {
  name: string;
  /** The slice as this page last read or wrote it. */
  base: unknown;
  /** The slice as the other page has written it. */
  remote: unknown;
}

/** Merges a slice that another page of the app has written. */
export const mergeRemoteSlice = createAction(
  'mavlin.persist.TAKE_OVER',
  (update: RemoteUpdate) => ({
    payload: update,
  }),
);
