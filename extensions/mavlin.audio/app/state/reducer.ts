import {
  isRestoreAction,
  preventStateRehydration,
  saveOnly,
  type UnknownAction,
} from '@mavlin/core';
import { combineReducers } from '@mavlin/reducers';
import { ext } from '../ext';
import type { updateAudioTrackProgress } from './actions';
import {
  AUDIO_PLAYER_BANNER_CHANGED,
  SET_SLEEP_TIMER,
  UPDATE_ACTIVE_AUDIO_SOURCE,
  UPDATE_AUDIO_TRACK_PROGRESS,
} from './constants';
import type { AudioState } from './types';

type Progress = AudioState['audioTrackProgress'];

function audioTrackProgress(state: Progress = {}, action: UnknownAction): Progress {
  if (isRestoreAction(action)) {
    return (action.payload[ext()] as Partial<AudioState> | undefined)?.audioTrackProgress ?? {};
  }

  if (action.type !== UPDATE_AUDIO_TRACK_PROGRESS) return state;
  const { extensionCanonicalName, trackId, position, duration } = (
    action as ReturnType<typeof updateAudioTrackProgress>
  ).payload;

  return {
    ...state,
    [extensionCanonicalName]: {
      ...state[extensionCanonicalName],
      [trackId]: { position, duration },
    },
  };
}

/** Holds what the last action of a type has brought. */
const latest =
  <Value>(type: string, initial: Value) =>
  (state: Value = initial, action: UnknownAction): Value =>
    action.type === type ? ((action['payload'] as Value | undefined) ?? initial) : state;

export const reducer = preventStateRehydration(
  combineReducers<AudioState>({
    audioTrackProgress,
    activeSource: latest<AudioState['activeSource']>(UPDATE_ACTIVE_AUDIO_SOURCE, null),
    bannerShown: latest<boolean>(AUDIO_PLAYER_BANNER_CHANGED, false),
    sleepTimer: latest<AudioState['sleepTimer']>(SET_SLEEP_TIMER, null),
  }),
);

// The player is empty after a restart, and what plays holds functions.
saveOnly('mavlin.audio', ({ audioTrackProgress: progress }) => ({ audioTrackProgress: progress }));
