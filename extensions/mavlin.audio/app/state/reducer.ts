import { restoreState, preventStateRehydration, saveOnly, type UnknownAction } from '@mavlin/core';
import { combineReducers } from '@mavlin/reducers';
import { ext } from '../ext';
import {
  setBannerShown,
  setSleepTimer,
  updateActiveSource,
  updateAudioTrackProgress,
} from './actions';
import type { AudioState } from './types';

type Progress = AudioState['audioTrackProgress'];

function audioTrackProgress(state: Progress = {}, action: UnknownAction): Progress {
  if (restoreState.match(action)) {
    return (action.payload[ext()] as Partial<AudioState> | undefined)?.audioTrackProgress ?? {};
  }

  if (!updateAudioTrackProgress.match(action)) return state;
  const { extensionCanonicalName, trackId, position, duration } = action.payload;

  return {
    ...state,
    [extensionCanonicalName]: {
      ...state[extensionCanonicalName],
      [trackId]: { position, duration },
    },
  };
}

export const reducer = preventStateRehydration(
  combineReducers<AudioState>({
    audioTrackProgress,
    activeSource: (state = null, action) =>
      updateActiveSource.match(action) ? action.payload : state,
    bannerShown: (state = false, action) => (setBannerShown.match(action) ? action.payload : state),
    sleepTimer: (state = null, action) => (setSleepTimer.match(action) ? action.payload : state),
  }),
);

// The queue is empty after a restart, and the active source holds functions, which can't be saved.
saveOnly('mavlin.audio', ({ audioTrackProgress: progress }) => ({ audioTrackProgress: progress }));
