import { Icon } from '@mavlin/ui';
import { openContentItem } from 'mavlin.cms';
import { Favorite } from 'mavlin.favorites';
import { useFromNow } from 'mavlin.i18n';
import { CompactListItem, imageSource, LargeListItem } from 'mavlin.layouts';
import { ext } from '../ext';
import { VIDEOS_SCHEMA, type VideoItem } from '../state';

interface VideoViewProps {
  video: VideoItem;
}

const openVideo = (video: VideoItem): void => {
  openContentItem(ext('VideoDetails'), video, video.name);
};

const renderActions = (video: VideoItem) => <Favorite item={video} schema={VIDEOS_SCHEMA} />;
const renderSign = () => <Icon name="play" />;

/** What a row says of a video, and does with it. */
function useRow(video: VideoItem) {
  const time = useFromNow(video.timeCreated);

  return {
    item: video,
    title: video.name ?? '',
    imageSource: imageSource(video.video?.thumbnailurl),
    subtitleLeft: time,
    subtitleRight: video.duration,
    onPress: openVideo,
    renderActions,
  };
}

/** A wide picture above the texts. */
export const LargeVideoView = ({ video }: VideoViewProps) => (
  <LargeListItem
    {...useRow(video)}
    hasOverlay
    overlayStyleName="rounded-small"
    renderOverlayChild={renderSign}
  />
);

/** A small picture beside the texts. */
export const CompactVideoView = ({ video }: VideoViewProps) => (
  <CompactListItem {...useRow(video)} />
);
