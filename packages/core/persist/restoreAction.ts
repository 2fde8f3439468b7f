import { createAction } from '@reduxjs/toolkit';

/** By the name of the slice. */
export type Slices = Readonly<Record<string, unknown>>;

/** Brings the saved state back: what was saved of each slice. */
export const restoreState = createAction('mavlin.persist.REHYDRATE', (saved: Slices) => ({
  payload: saved,
}));

export type RestoreAction = ReturnType<typeof restoreState>;

/**
 * Follows within the same change, so that reducers can complete what came back: a saved list lacks
 * its status.
 */
export const stateRestored = createAction('mavlin.persist.REHYDRATED');

interface News {
  name: string;
  /** What lies on the device now, and what lay there before. */
  there: unknown;
  before: unknown;
}

/** Brings what another page of the app has written of one slice. */
export const takeOverSlice = createAction('mavlin.persist.TAKE_OVER', (news: News) => ({
  payload: news,
}));
