import type { AppState } from '@mavlin/core';
import { ext } from '../ext';
import type { AudioTrackProgress } from './types';

export function getAudioTrackProgress(
  state: AppState,
  extensionCanonicalName = '',
  trackId = '',
): AudioTrackProgress {
  const stored = state[ext()].audioTrackProgress[extensionCanonicalName]?.[trackId];
  const { position = 0, duration = 0 } = stored ?? {};
  return {
    ...stored,
    completionPercentage:
      position > 0 && duration > 0 ? Math.round((position / duration) * 10_000) / 100 : 0,
  };
}

export const getActiveSource = (state: AppState) => state[ext()].activeSource;
export const getBannerShown = (state: AppState) => state[ext()].bannerShown;
export const getSleepTimer = (state: AppState) => state[ext()].sleepTimer;
