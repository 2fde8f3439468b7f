import { navigateTo } from 'mavlin.navigation';
import { feedScreens, type FeedSource, type RssItem } from 'mavlin.rss';
import { LargeVideoView, SmallVideoView } from '../components/videoViews';

interface StyleNames {
  large: string;
  small: string;
}

type DetailsScreen = 'mavlin.rss-videos.VideoDetails' | 'mavlin.youtube.YoutubeVideoDetailsScreen';

/** The two lists of the videos that an extension gets from its feeds. */
export function videoLists(
  source: FeedSource,
  styleNames: StyleNames,
  detailsScreen: DetailsScreen,
) {
  const list = feedScreens(source);

  const open = (video: RssItem) => {
    const { id, title } = video;
    navigateTo(detailsScreen, { id, video, analyticsPayload: { itemId: id, itemName: title } });
  };

  return {
    large: list(styleNames.large, { Row: LargeVideoView, open }),
    small: list(styleNames.small, { Row: SmallVideoView, open }),
  };
}
