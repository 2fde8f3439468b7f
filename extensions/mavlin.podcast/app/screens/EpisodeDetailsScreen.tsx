import { getRouteParams, type AppState, type ScreenProps } from '@mavlin/core';
import { getOne } from '@mavlin/vorsa-io';
import { getShortcut } from 'mavlin.application';
import { ItemGone, type RssItem } from 'mavlin.rss';
import { useSelector } from 'react-redux';
import { EPISODE_DETAILS_SCREEN, RSS_PODCAST_SCHEMA } from '../constants';
import { EpisodeDetails } from './EpisodeDetails';

interface Params {
  id: string;
  shortcutId: string;
  feedImageUrl: string;
  screenSettings: { enableSharing?: boolean };
}

const useEpisode = (id = '') =>
  useSelector((state: AppState) => getOne<RssItem>(id, state, RSS_PODCAST_SCHEMA));

/** An episode of the feed from which it was opened. */
export function EpisodeDetailsScreen(props: ScreenProps) {
  const { id, shortcutId = '', feedImageUrl, screenSettings } = getRouteParams<Params>(props);
  const episode = useEpisode(id);
  return episode ? (
    <EpisodeDetails
      navigation={props.navigation}
      episode={episode}
      shortcutId={shortcutId}
      feedImageUrl={feedImageUrl}
      enableSharing={screenSettings?.enableSharing}
    />
  ) : (
    <ItemGone />
  );
}

/**
 * A favourite: it belongs to the podcast under which it was saved, and is offered what that podcast
 * offers.
 */
export function FavoriteEpisodeDetailsScreen(props: ScreenProps) {
  const { id, shortcutId = '', feedImageUrl } = getRouteParams<Params>(props);
  const episode = useEpisode(id);
  const shortcut = useSelector((state: AppState) => getShortcut(state, shortcutId));
  const enableSharing = !!shortcut?.screens.find(
    ({ canonicalType }) => canonicalType === EPISODE_DETAILS_SCREEN,
  )?.settings?.['enableSharing'];

  return episode ? (
    <EpisodeDetails
      navigation={props.navigation}
      episode={episode}
      shortcutId={shortcutId}
      feedImageUrl={feedImageUrl}
      enableSharing={enableSharing}
    />
  ) : (
    <ItemGone />
  );
}
