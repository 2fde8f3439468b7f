import { useSelector } from 'react-redux';
import { connectStyle } from '@mavlin/theme';
import { View } from '@mavlin/ui';
import { ext } from '../ext';
import { useActiveMetadata } from '../hooks';
import { isWaiting, State, usePlaybackState } from '../player';
import { AUDIO_SOURCE_TYPE, getActiveSource } from '../state';
import type { AudioModalView } from './audioModalView';
import { LiveStreamAudioControls } from './LiveStreamAudioControls';
import { Metadata, type MetadataProps } from './Metadata';
import { TrackAudioControls, type TrackAudioControlsProps } from './TrackAudioControls';

interface AudioPlayerViewProps {
  onQueuePress: (view: AudioModalView) => void;
  onLikePress: () => void;
  style: { controls?: TrackAudioControlsProps['style']; metadata?: MetadataProps['style'] };
}

function PlainAudioPlayerView({ onQueuePress, onLikePress, style }: AudioPlayerViewProps) {
  const source = useSelector(getActiveSource);
  const { activeTrack, activeMetadata } = useActiveMetadata();
  const { state } = usePlaybackState();
  const controls = style.controls;

  return (
    <>
      <Metadata
        artworkUri={activeMetadata?.artwork}
        title={activeMetadata?.title}
        subtitle={activeMetadata?.artist}
        visualComponent={source?.showArtwork ? 'artwork' : 'placeholder'}
        meta={source?.meta}
        style={style.metadata}
        onLikePress={onLikePress}
      />
      <View styleName="stretch">
        {source?.type === AUDIO_SOURCE_TYPE.LIVE_STREAM ? (
          <LiveStreamAudioControls
            liveStream={activeTrack}
            isLoading={isWaiting(state)}
            playbackIcon={state === State.Playing ? 'pause' : 'play'}
            style={controls}
          />
        ) : (
          <TrackAudioControls track={activeTrack} style={controls} onQueuePress={onQueuePress} />
        )}
      </View>
    </>
  );
}

export const AudioPlayerView = connectStyle(ext('AudioPlayerView'))(PlainAudioPlayerView);
