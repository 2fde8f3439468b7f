import type { AppState } from '@mavlin/core';
import { connectStyle, type Style } from '@mavlin/theme';
import { View } from '@mavlin/ui';
import { getAudioTrackProgress, ProgressBar, type ProgressBarStyle } from 'mavlin.audio';
import type { RssItem } from 'mavlin.rss';
import { useSelector } from 'react-redux';
import { getEpisodeTrackId } from '../constants';
import { ext } from '../ext';

export interface EpisodeProgressProps {
  episode: RssItem;
  style: { container?: Style; progressBar?: ProgressBarStyle };
}

function PlainEpisodeProgress({ episode, style }: EpisodeProgressProps) {
  const percentage = useSelector(
    (state: AppState) =>
      getAudioTrackProgress(state, ext(), getEpisodeTrackId(episode.id)).completionPercentage,
  );
  return (
    percentage > 0 && (
      <View style={style.container}>
        <ProgressBar percentage={percentage} style={style.progressBar} />
      </View>
    )
  );
}

/** Shows how much of an episode has been heard. Renders nothing if it was never played. */
export const EpisodeProgress = connectStyle(ext('EpisodeProgress'))(PlainEpisodeProgress);
