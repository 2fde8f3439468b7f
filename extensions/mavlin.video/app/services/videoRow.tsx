import { Icon } from '@mavlin/ui';
import { Favorite } from 'mavlin.favorites';
import { fromNow } from 'mavlin.i18n';
import { imageSource } from 'mavlin.layouts';
import { navigateTo } from 'mavlin.navigation';
import { ext } from '../ext';
import { VIDEOS_SCHEMA, type VideoItem } from '../state';

const openVideo = ({ id, name }: VideoItem): void => { navigateTo(ext('VideoDetails'), { id, analyticsPayload: { itemId: id, itemName: name } }); };
const renderActions = (video: VideoItem) => <Favorite item={video} schema={VIDEOS_SCHEMA} />;

/** What a row says of a video, and does with it. */
export const rowOf = (video: VideoItem) => ({
  item: video,
  title: video.name ?? '',
  imageSource: imageSource(video.video?.thumbnailurl),
  subtitleLeft: fromNow(video.timeCreated),
  subtitleRight: video.duration,
  onPress: openVideo,
  renderActions,
});

/** Says over a picture that it can be played. */
export const playSign = { hasOverlay: true, overlayStyleName: 'rounded-small', renderOverlayChild: () => <Icon name="play" /> };
