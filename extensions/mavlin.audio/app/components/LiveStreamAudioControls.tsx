import { connectStyle } from '@mavlin/theme';
import { Row } from '@mavlin/ui';
import { unavailableInWeb } from 'mavlin.application';
import { ext } from '../ext';
import { useTrackPlayer } from '../hooks';
import type { AudioTrack } from '../player';
import { PlaybackControl, type PlaybackControlProps } from './PlaybackControl';

interface LiveStreamAudioControlsProps {
  liveStream?: AudioTrack;
  isFirstPlay?: boolean;
  onFirstPlay?: () => unknown;
  isLoading?: boolean;
  playbackIcon?: 'play' | 'pause';
  style: { playbackButton?: PlaybackControlProps['style'] };
}

function PlainLiveStreamAudioControls({
  liveStream,
  isFirstPlay = false,
  onFirstPlay,
  isLoading = true,
  playbackIcon = 'play',
  style,
}: LiveStreamAudioControlsProps) {
  const { onPlaybackButtonPress } = useTrackPlayer({ track: liveStream, isFirstPlay, onFirstPlay });
  return (
    <Row styleName="h-center">
      <PlaybackControl
        iconName={playbackIcon}
        isLoadingOrBuffering={isLoading}
        style={style.playbackButton}
        onPress={unavailableInWeb(() => void onPlaybackButtonPress())}
      />
    </Row>
  );
}

export const LiveStreamAudioControls = connectStyle(ext('LiveStreamAudioControls'))(
  PlainLiveStreamAudioControls,
);
