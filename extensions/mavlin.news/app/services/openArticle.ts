import { getRouteParams, type ScreenProps } from '@mavlin/core';
import type { ListRouteParams } from 'mavlin.cms';
import { push } from 'mavlin.navigation';
import { openURL } from 'mavlin.web-view';
import { articleHeader } from '../components/articleHeader';
import { ext } from '../ext';
import type { Article } from '../state';
import type { ArticleDisplay } from './article';

export type OpenArticle = (article: Article, withNext?: boolean) => void;

interface Onwards {
  /** Opens the related articles and the next one in the same way. */
  openArticle: OpenArticle;
  nextArticle?: Article;
}

const DETAILS = ext('ArticleDetailsScreen');

/**
 * Shows the article in the screen that the list's shortcut has chosen for it, or its page on the
 * web.
 */
export function openArticleFrom(list: ScreenProps, article: Article, onwards: Onwards): void {
  const { id, title, link = '' } = article;
  const { shortcut, screenSettings } = getRouteParams<ListRouteParams>(list);
  const details = shortcut?.screens.find(({ canonicalType }) => canonicalType === DETAILS);
  if (details?.canonicalName === ext('ExternalUrlArticleDetailsScreen')) {
    openURL(link, title, true, false, { startInLoadingState: true });
    return;
  }

  const { disableUppercasing, hideModificationTimestamp } = (screenSettings ??
    {}) as ArticleDisplay;
  // Whichever the shortcut has chosen reads the same parameters.
  push(list.navigation, (details?.canonicalName ?? DETAILS) as typeof DETAILS, {
    id,
    shortcutId: shortcut?.id,
    // The name is resolved already, so its settings would not be found again.
    screenSettings: details?.settings,
    header: articleHeader(article, details?.settings?.['navigationBarStyle'] === 'clear'),
    disableUppercasing,
    hideModificationTimestamp,
    analyticsPayload: { itemId: id, itemName: title },
    ...onwards,
  });
}
