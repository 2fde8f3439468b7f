import { useSyncExternalStore } from 'react';
import { TrackPlayer, type AudioTrack } from '../player';

/** The player's queue, and the place of the active track in it. */
export const useQueue = (): readonly AudioTrack[] => useSyncExternalStore(TrackPlayer.subscribe, TrackPlayer.getTracks);
