import type { Shortcut } from 'mavlin.application';
import { push } from 'mavlin.navigation';
import { openURL } from 'mavlin.web-view';
import { ext } from '../ext';
import type { Article } from '../state';
import type { ArticleDisplay } from './article';

export type OpenArticle = (article: Article, withNext?: boolean) => void;

interface Opening {
  navigation?: object;
  /** Chooses the screen that shows the article. */
  shortcut?: Shortcut;
  display: ArticleDisplay;
  /** Opens the related articles and the next one in the same way. */
  openArticle: OpenArticle;
  nextArticle?: Article;
}

const DETAILS = ext('ArticleDetailsScreen');

/** Shows the article in the screen that the shortcut has chosen for it, or its page on the web. */
export function openArticleDetails(article: Article, { navigation, shortcut, display, openArticle, nextArticle }: Opening): void {
  const { id, title, link = '' } = article;
  const screen = shortcut?.screens.find(({ canonicalType }) => canonicalType === DETAILS);
  if (screen?.canonicalName === ext('ExternalUrlArticleDetailsScreen')) {
    openURL(link, title, true, false, { startInLoadingState: true });
    return;
  }
  push(navigation, screen?.canonicalName ?? DETAILS, {
    id,
    shortcutId: shortcut?.id,
    // The name is resolved already, so its settings would not be found again.
    screenSettings: screen?.settings,
    openArticle,
    ...(nextArticle && { nextArticle }),
    disableUppercasing: display.disableUppercasing,
    hideModificationTimestamp: display.hideModificationTimestamp,
    analyticsPayload: { itemId: id, itemName: title },
  });
}
