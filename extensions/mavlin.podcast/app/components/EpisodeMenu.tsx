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

const toShare = (episode: RssItem) => ({
  title: episode.title ?? '',
  url: episode.link || getLeadAttachment(episode, 'audio')?.src || '',
});

interface HeaderButtonOwnProps extends Props, Pick<HeaderButtonProps, 'tintColor'> {
  onMore: () => void;
}

/** The only action stands in the header itself; several are behind a button. */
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
  return <HeaderShareButton {...toShare(episode)} tintColor={tintColor} />;
}

const shareOption = (episode: RssItem): SheetOption => ({
  title: text('actionSheetShareOption'),
  onPress: unavailableInWeb(() => {
    share(toShare(episode));
  }),
});

const favoriteOption = ({ isFavorited, toggle }: EpisodeFavorite): SheetOption => ({
  title: text(isFavorited ? 'actionSheetUnfavorite' : 'actionSheetFavorite'),
  onPress: toggle,
});

function downloadOption({ state, start, remove }: EpisodeDownload): SheetOption {
  if (state === 'running') return { title: text('actionSheetDownloadInProgress') };
  return state === 'there'
    ? { title: text('actionSheetDeleteOption'), onPress: remove }
    : { title: text('actionSheetDownloadOption'), onPress: start };
}

/** What can be done with the episode that a screen shows, in its header. */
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
