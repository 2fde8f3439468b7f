import { createAction } from '@reduxjs/toolkit';
import { ext } from '../ext';
import type { AudioSource, SleepTimerRecord } from './types';

export const updateAudioTrackProgress = createAction(
  ext('UPDATE_AUDIO_TRACK_PROGRESS'),
  (extensionCanonicalName: string, trackId: string, position: number, duration: number) => ({
    payload: { extensionCanonicalName, trackId, position, duration },
  }),
);

export const setBannerShown = createAction(ext('AUDIO_PLAYER_BANNER_CHANGED'), (shown = false) => ({
  payload: shown,
}));

export const updateActiveSource = createAction(
  ext('UPDATE_ACTIVE_AUDIO_SOURCE'),
  (source: AudioSource | null) => ({ payload: source }),
);

export const setSleepTimer = createAction(
  ext('SET_SLEEP_TIMER'),
  (record: SleepTimerRecord | null) => ({ payload: record }),
);

// For reducers of other extensions that react to the player.
export const UPDATE_AUDIO_TRACK_PROGRESS = updateAudioTrackProgress.type;
export const AUDIO_PLAYER_BANNER_CHANGED = setBannerShown.type;
export const UPDATE_ACTIVE_AUDIO_SOURCE = updateActiveSource.type;
export const SET_SLEEP_TIMER = setSleepTimer.type;
