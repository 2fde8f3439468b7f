import type { ComponentType, ReactNode } from 'react';
import type { ListViewProps } from '@mavlin/ui';
import { composeNavigationStyles } from 'mavlin.navigation';
import type { RssItem } from 'mavlin.rss';
import {
  GridEpisodeView,
  LargeGridEpisodeView,
  type EpisodeViewProps,
} from '../components/episodeViews';
import { EpisodesListScreen } from './EpisodesListScreen';

const COLUMNS = 2;

/** The episodes of one feed, two in a row; a featured one has a row of its own. */
export class EpisodesGridScreen extends EpisodesListScreen {
  readonly Cell: ComponentType<EpisodeViewProps> = GridEpisodeView;

  override componentDidMount(): void {
    this.props.navigation?.setOptions(composeNavigationStyles(['featured']));
    super.componentDidMount();
  }

  override getListProps(): Partial<ListViewProps<RssItem>> {
    return { columns: COLUMNS };
  }

  override renderRow(episode: RssItem): ReactNode {
    const { key, ...props } = this.propsOf(episode);
    return <this.Cell key={key} {...props} />;
  }
}

export class EpisodesLargeGridScreen extends EpisodesGridScreen {
  override readonly Cell = LargeGridEpisodeView;
}
