import {
  AUDIO_PLAYER_BANNER_CHANGED,
  SET_SLEEP_TIMER,
  UPDATE_ACTIVE_AUDIO_SOURCE,
  UPDATE_AUDIO_TRACK_PROGRESS,
} from './constants';
import type { AudioSource, SleepTimerRecord } from './types';

export const updateAudioTrackProgress = (
  extensionCanonicalName: string,
  trackId: string,
  position: number,
  duration: number,
) => ({
  type: UPDATE_AUDIO_TRACK_PROGRESS,
  payload: { extensionCanonicalName, trackId, position, duration },
});

export const setBannerShown = (shown = false) => ({
  type: AUDIO_PLAYER_BANNER_CHANGED,
  payload: shown,
});

export const updateActiveSource = (source: AudioSource | null) => ({
  type: UPDATE_ACTIVE_AUDIO_SOURCE,
  payload: source,
});

export const setSleepTimer = (record: SleepTimerRecord | null) => ({
  type: SET_SLEEP_TIMER,
  payload: record,
});
