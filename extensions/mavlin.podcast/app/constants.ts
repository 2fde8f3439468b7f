import { ext } from './ext';

export const RSS_PODCAST_SCHEMA = 'mavlin.proxy.news';
export const EPISODES_COLLECTION_TAG = 'latestEpisodes';
export const FAVORITED_EPISODES_TAG = 'favoritedEpisodes';
export const DEFAULT_PAGE_LIMIT = 20;

export const EPISODES_LIST_SCREEN = ext('EpisodesListScreen');
export const EPISODE_DETAILS_SCREEN = ext('EpisodeDetailsScreen');

/** Only apps that contain one of these screens support favourite episodes. */
export const MY_PODCASTS_SCREENS: readonly string[] = [
  ext('MyPodcastsScreen'),
  ext('MyPodcastsWithoutShareScreen'),
];

/** Identifies the playlist of favourites where other playlists have the URL of their feed. */
export const PODCAST_FAVORITES_PLAYLIST_IDENTIFIER = 'podcast-favorites-playlist';

const PODCAST_TRACK_IDENTIFIER = 'podcast';

export const getEpisodeTrackId = (id: string): string => `${PODCAST_TRACK_IDENTIFIER}-${id}`;

export const getEpisodeId = (trackId: string): string =>
  trackId.slice(getEpisodeTrackId('').length);

export const isPodcastTrack = (track: { id: string } | undefined): boolean =>
  !!track?.id.startsWith(PODCAST_TRACK_IDENTIFIER);
