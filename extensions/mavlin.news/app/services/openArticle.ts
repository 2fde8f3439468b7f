import { getRouteParams, type ScreenProps } from '@mavlin/core';
import type { ListRouteParams } from 'mavlin.cms';
import { push } from 'mavlin.navigation';
import { openURL } from 'mavlin.web-view';
import { articleHeader } from '../components/articleHeader';
import { ext } from '../ext';
import type { Article } from '../state';

export type OpenArticle = (article: Article, withNext?: boolean) => void;

interface ArticleNavigation {
  /** Opens a related article or the next one. */
  openArticle: OpenArticle;
  nextArticle?: Article;
}

const DETAILS = ext('ArticleDetailsScreen');

/**
 * Opens an article in the details screen of the shortcut, or on its website if that is configured.
 */
export function openArticleFrom(
  list: ScreenProps,
  article: Article,
  articleNavigation: ArticleNavigation,
): void {
  const { id, title, link = '' } = article;
  const { shortcut, screenSettings } = getRouteParams<ListRouteParams>(list);
  const details = shortcut?.screens.find(({ canonicalType }) => canonicalType === DETAILS);
  if (details?.canonicalName === ext('ExternalUrlArticleDetailsScreen')) {
    openURL(link, title, true, false, { startInLoadingState: true });
    return;
  }

  const { disableUppercasing, hideModificationTimestamp } = screenSettings ?? {};
  // All details screens have the same parameters, so that the type of one of them fits.
  push(list.navigation, (details?.canonicalName ?? DETAILS) as typeof DETAILS, {
    id,
    shortcutId: shortcut?.id,
    // Passed explicitly, because the navigation finds settings only by the canonical type.
    screenSettings: details?.settings,
    header: articleHeader(article, details?.settings?.navigationBarStyle === 'clear'),
    disableUppercasing,
    hideModificationTimestamp,
    analyticsPayload: { itemId: id, itemName: title },
    ...articleNavigation,
  });
}
