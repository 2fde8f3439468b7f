import { isIos } from '@mavlin/core';
import { useActiveTrack, useNowPlayingMetadata } from '../player';

/** What to show of the track that plays. A live stream names what it plays itself. */
export function useActiveMetadata() {
  const activeTrack = useActiveTrack();
  const metadata = useNowPlayingMetadata();
  return {
    activeTrack,
    activeMetadata: isIos || activeTrack?.isLiveStream ? metadata : activeTrack,
  };
}
