import { useSyncExternalStore } from 'react';
import { TrackPlayer, type AudioTrack } from '../player';

/** The player's queue, as it grows. */
export const useQueue = (): readonly AudioTrack[] =>
  useSyncExternalStore(TrackPlayer.subscribe, TrackPlayer.getTracks);
