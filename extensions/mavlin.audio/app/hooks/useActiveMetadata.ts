import { isIos } from '@mavlin/core';
import { useActiveTrack, useNowPlayingMetadata } from '../player';

/** The active track and the texts to show for it. A live stream sends its own while it plays. */
export function useActiveMetadata() {
  const activeTrack = useActiveTrack();
  const metadata = useNowPlayingMetadata();
  return {
    activeTrack,
    activeMetadata: isIos || activeTrack?.isLiveStream ? metadata : activeTrack,
  };
}
