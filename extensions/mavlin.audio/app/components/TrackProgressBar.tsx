import { connectStyle, type Style } from '@mavlin/theme';
import { ext } from '../ext';
import { useActiveTrack, useProgress } from '../player';
import { ProgressBar } from './ProgressBar';

function PlainTrackProgressBar({ style }: { style: Style }) {
  const { position, duration } = useProgress();
  const activeTrack = useActiveTrack();
  return (
    !activeTrack?.isLiveStream && (
      <ProgressBar percentage={duration > 0 ? (position / duration) * 100 : 0} style={style} />
    )
  );
}

/** How far the active track has come. A live stream goes nowhere. */
export const TrackProgressBar = connectStyle(ext('TrackProgressBar'))(PlainTrackProgressBar);
