import type { ComponentType } from 'react';
import { getRouteParams, type AppState, type ScreenProps } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import type { Shortcut } from 'mavlin.application';
import { connect } from 'react-redux';
import type { RssItem } from '../services/rssItem';
import { RssListScreen, type RssListScreenProps } from './RssListScreen';

interface Ways {
  /** Shows one item of the feed. */
  detailsScreen?: string;
  /** Take the place of the feed proxy's. */
  operations?: object;
}

/**
 * Binds list screens to the feed of their shortcut: `feedScreens(getNewsFeed)(ArticlesListScreen,
 * ext('ArticlesListScreen'))`.
 */
export function feedScreens(
  getFeed: (state: AppState, feedUrl?: string) => readonly RssItem[],
  { detailsScreen = '', operations }: Ways = {},
) {
  function mapStateToProps(state: AppState, props: ScreenProps) {
    const { shortcut } = getRouteParams<{ shortcut: Shortcut }>(props);
    const feedUrl = shortcut?.settings?.['feedUrl'] as string | undefined;
    return {
      feedUrl,
      shortcutId: shortcut?.id ?? '',
      data: getFeed(state, feedUrl),
      detailsScreen,
    };
  }

  return (screen: ComponentType<RssListScreenProps>, styleName: string) =>
    connect(
      mapStateToProps,
      RssListScreen.createMapDispatchToProps(operations),
    )(connectStyle(styleName)(screen));
}
