import { connectStyle, type Style } from '@mavlin/theme';
import { Divider, Icon, Image, part, Text, TouchableOpacity, View } from '@mavlin/ui';
import { ext } from '../../ext';
import type { AudioTrack } from '../../player';
import { AnimatedAudioBars } from '../AnimatedAudioBars';

interface QueueListItemProps {
  track: AudioTrack;
  index?: number;
  activeTrack?: AudioTrack;
  isPlaying?: boolean;
  /** Stands by itself above the list. */
  isNowPlayingItem?: boolean;
  onPress?: (index: number) => void;
  style: Style;
}

function Sign({
  isActive,
  isPlaying,
  style,
}: {
  isActive: boolean;
  isPlaying: boolean;
  style: Style;
}) {
  if (isActive && isPlaying) return <AnimatedAudioBars />;
  return (
    <View
      style={[part(style, 'playbackButton'), isActive ? {} : part(style, 'playbackButtonBorder')]}
    >
      <Icon name={isActive ? 'pause' : 'play'} style={part(style, 'playbackIcon')} />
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
        style={part(style, 'container')}
        onPress={() => onPress?.(index)}
      >
        {!!track.artwork && (
          <Image
            styleName="placeholder"
            source={{ uri: track.artwork }}
            style={part(style, 'image')}
          />
        )}
        <View styleName="flexible sm-gutter-left">
          <Text numberOfLines={2} style={part(style, 'title')}>
            {track.title}
          </Text>
          {!!track.artist && (
            <Text numberOfLines={1} style={part(style, 'artist')}>
              {track.artist}
            </Text>
          )}
        </View>
        <Sign isActive={isActive} isPlaying={isPlaying} style={style} />
      </TouchableOpacity>
      {!isNowPlayingItem && <Divider styleName="line" />}
    </>
  );
}

export const QueueListItem = connectStyle(ext('QueueListItem'))(PlainQueueListItem);
