import { useSyncExternalStore } from 'react';
import { TrackPlayer, type AudioTrack } from '../player';

/** The tracks in the queue of the player. */
export const useQueue = (): readonly AudioTrack[] =>
  useSyncExternalStore(TrackPlayer.subscribe, TrackPlayer.getTracks);
