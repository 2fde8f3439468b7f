import { connectStyle, type Style } from '@mavlin/theme';
import { Divider, Icon, Image, Text, TouchableOpacity, View } from '@mavlin/ui';
import { ext } from '../../ext';
import type { AudioTrack } from '../../player';
import { AnimatedAudioBars } from '../AnimatedAudioBars';

interface PlaybackIconStyle {
  playbackButton?: Style;
  playbackButtonBorder?: Style;
  playbackIcon?: Style;
}

interface QueueListItemProps {
  track: AudioTrack;
  index?: number;
  activeTrack?: AudioTrack;
  isPlaying?: boolean;
  /** Whether it is shown alone above the list, and so without a divider. */
  isNowPlayingItem?: boolean;
  onPress?: (index: number) => void;
  style: PlaybackIconStyle & { container?: Style; image?: Style; title?: Style; artist?: Style };
}

function PlaybackIcon({
  isActive,
  isPlaying,
  style,
}: {
  isActive: boolean;
  isPlaying: boolean;
  style: PlaybackIconStyle;
}) {
  if (isActive && isPlaying) return <AnimatedAudioBars />;
  return (
    <View style={[style.playbackButton, isActive ? {} : style.playbackButtonBorder]}>
      <Icon name={isActive ? 'pause' : 'play'} style={style.playbackIcon} />
    </View>
  );
}

function PlainQueueListItem({
  track,
  index = 0,
  activeTrack,
  isPlaying = false,
  isNowPlayingItem = false,
  onPress,
  style,
}: QueueListItemProps) {
  const isActive = activeTrack?.id === track.id;
  return (
    <>
      <TouchableOpacity
        disabled={isActive}
        aria-current={isActive}
        style={style.container}
        onPress={() => onPress?.(index)}
      >
        {!!track.artwork && (
          <Image styleName="placeholder" source={{ uri: track.artwork }} style={style.image} />
        )}
        <View styleName="flexible sm-gutter-left">
          <Text numberOfLines={2} style={style.title}>
            {track.title}
          </Text>
          {!!track.artist && (
            <Text numberOfLines={1} style={style.artist}>
              {track.artist}
            </Text>
          )}
        </View>
        <PlaybackIcon isActive={isActive} isPlaying={isPlaying} style={style} />
      </TouchableOpacity>
      {!isNowPlayingItem && <Divider styleName="line" />}
    </>
  );
}

export const QueueListItem = connectStyle(ext('QueueListItem'))(PlainQueueListItem);
