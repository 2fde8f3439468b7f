import { useLayoutEffect, useState } from 'react';
import { isWeb, type ScreenProps } from '@mavlin/core';
import { share } from '@mavlin/device';
import { ActionSheet, type SheetOption } from '@mavlin/ui';
import { unavailableInWeb } from 'mavlin.application';
import { HeaderIconButton, HeaderShareButton, type HeaderButtonProps } from 'mavlin.navigation';
import { getLeadAttachment, type RssItem } from 'mavlin.rss';
import {
  useEpisodeActions,
  type EpisodeDownload,
  type EpisodeFavorite,
} from '../hooks/useEpisodeActions';
import { text } from '../texts';
import { DownloadButton } from './DownloadButton';
import { FavoriteButton } from './FavoriteButton';

interface Props {
  episode: RssItem;
  shortcutId: string;
  enableSharing?: boolean;
}

const getSharedContent = (episode: RssItem) => ({
  title: episode.title ?? '',
  url: episode.link || getLeadAttachment(episode, 'audio')?.src || '',
});

interface HeaderButtonOwnProps extends Props, Pick<HeaderButtonProps, 'tintColor'> {
  onMore: () => void;
}

/** The header shows a single action itself, and a button for a menu if there are several. */
function HeaderButton({
  episode,
  shortcutId,
  enableSharing,
  tintColor,
  onMore,
}: HeaderButtonOwnProps) {
  const { favorite, download } = useEpisodeActions(episode, shortcutId);
  const actions = [enableSharing, favorite, download].filter(Boolean);

  if (actions.length > 1) {
    return (
      <HeaderIconButton
        iconName="more-horizontal"
        aria-label={text('moreButton')}
        tintColor={tintColor}
        onPress={onMore}
      />
    );
  }

  if (download) return <DownloadButton download={download} iconColor={tintColor} />;

  if (favorite) {
    return (
      <FavoriteButton
        isFavorited={favorite.isFavorited}
        iconColor={tintColor}
        onPress={favorite.toggle}
      />
    );
  }

  if (!enableSharing || isWeb) return null;
  return <HeaderShareButton {...getSharedContent(episode)} tintColor={tintColor} />;
}

const shareOption = (episode: RssItem): SheetOption => ({
  title: text('actionSheetShareOption'),
  onPress: unavailableInWeb(() => {
    share(getSharedContent(episode));
  }),
});

const favoriteOption = ({ isFavorited, toggle }: EpisodeFavorite): SheetOption => ({
  title: text(isFavorited ? 'actionSheetUnfavorite' : 'actionSheetFavorite'),
  onPress: toggle,
});

function downloadOption({ state, start, remove }: EpisodeDownload): SheetOption {
  if (state === 'running') return { title: text('actionSheetDownloadInProgress') };
  return state === 'downloaded'
    ? { title: text('actionSheetDeleteOption'), onPress: remove }
    : { title: text('actionSheetDownloadOption'), onPress: start };
}

/** Adds the actions for an episode to the header of its screen: share, favourite and download. */
export function EpisodeMenu({
  navigation,
  episode,
  shortcutId,
  enableSharing,
}: Props & Pick<ScreenProps, 'navigation'>) {
  const { favorite, download } = useEpisodeActions(episode, shortcutId);
  const [isOpen, setOpen] = useState(false);

  useLayoutEffect(() => {
    const headerRight = ({ tintColor }: HeaderButtonProps) => (
      <HeaderButton
        episode={episode}
        shortcutId={shortcutId}
        enableSharing={enableSharing}
        tintColor={tintColor}
        onMore={() => setOpen(true)}
      />
    );
    navigation?.setOptions({ headerRight });
  }, [navigation, episode, shortcutId, enableSharing]);

  return (
    <ActionSheet
      active={isOpen}
      confirmOptions={[
        ...(enableSharing ? [shareOption(episode)] : []),
        ...(favorite ? [favoriteOption(favorite)] : []),
        ...(download ? [downloadOption(download)] : []),
      ]}
      cancelOptions={[{ title: text('actionSheetCancelOption') }]}
      onDismiss={() => setOpen(false)}
    />
  );
}
