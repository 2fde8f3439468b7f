import { createRef, type ReactNode, type Ref } from 'react';
import { getRouteParams } from '@mavlin/core';
import { responsiveHeight } from '@mavlin/theme';
import { Image, type ListHandle, type ListViewProps } from '@mavlin/ui';
import { cloneStatus } from '@mavlin/vorsa-io';
import type { Shortcut } from 'mavlin.application';
import { SearchInput } from 'mavlin.cms';
import type { RssItem } from 'mavlin.rss';
import { getFeedMeta } from '../state';
import { EpisodesListScreen } from './EpisodesListScreen';

/** Stands first in the list, so that it can stay at the top while the episodes scroll below it. */
const SEARCH = { id: 'searchInput', type: '' } as RssItem;

/** The picture of the feed, a search that stays in reach, and the episodes. */
export class EpisodesFeaturedImageListScreen extends EpisodesListScreen {
  private readonly list = createRef<ListHandle>();

  private get hasSearch(): boolean {
    return !!getRouteParams<{ shortcut: Shortcut }>(this.props).shortcut?.settings?.[
      'isInAppContentSearchEnabled'
    ];
  }

  override getListProps(): Partial<ListViewProps<RssItem>> & { ref: Ref<ListHandle> } {
    const { data } = this.props;
    const { imageUrl } = getFeedMeta(data);
    const rows = this.hasSearch ? [SEARCH, ...data] : data;
    if (rows !== data) cloneStatus(data, rows);
    return {
      ref: this.list,
      data: rows,
      hasFeaturedItem: false,
      renderFeaturedItem: undefined,
      renderHeader: () => (
        <Image styleName="large placeholder" source={imageUrl ? { uri: imageUrl } : undefined} />
      ),
      extraData: this.state.searchText,
      ...(this.hasSearch && { stickyHeaderIndices: [1] }),
    };
  }

  // The episodes come right below the field, which they would else push away.
  private readonly bringToTop = () => {
    if (this.props.data.length) {
      this.list.current?.scrollToIndex({
        index: 1,
        animated: true,
        viewOffset: responsiveHeight(44),
      });
    }
  };

  override handleClearSearchText(): void {
    super.handleClearSearchText();
    this.list.current?.scrollToOffset({ offset: 0, animated: true });
  }

  private renderSearch(): ReactNode {
    const { searchText } = this.state;
    // It moves between the list and what stands in for an empty one, while she goes on writing.
    return (
      <SearchInput
        autoFocus={!!searchText}
        input={searchText}
        onChangeText={this.handleSearchTextChange}
        onClearPress={this.handleClearSearchText}
        onFocus={this.bringToTop}
      />
    );
  }

  override renderRow(episode: RssItem): ReactNode {
    return episode === SEARCH ? this.renderSearch() : super.renderRow(episode);
  }

  override renderPlaceholderView(data: readonly RssItem[]): ReactNode {
    return (
      <>
        {this.hasSearch && this.renderSearch()}
        {super.renderPlaceholderView(data)}
      </>
    );
  }

  override renderHeader(): ReactNode {
    return null;
  }
}
