import { connectStyle } from '@mavlin/theme';
import { ext } from '../ext';
import { useActiveTrack, useProgress } from '../player';
import { ProgressBar, type ProgressBarStyle } from './ProgressBar';

function PlainTrackProgressBar({ style }: { style: ProgressBarStyle }) {
  const { position, duration } = useProgress();
  const activeTrack = useActiveTrack();
  return (
    !activeTrack?.isLiveStream && (
      <ProgressBar percentage={duration > 0 ? (position / duration) * 100 : 0} style={style} />
    )
  );
}

/** The progress of the active track. A live stream has none. */
export const TrackProgressBar = connectStyle(ext('TrackProgressBar'))(PlainTrackProgressBar);
