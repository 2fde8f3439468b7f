import type { Ext } from '@mavlin/core';
import { navigateTo } from 'mavlin.navigation';
import { FeaturedArticleView, GridArticleView, ListArticleView, type Article } from 'mavlin.news';
import {
  feedScreens,
  getLeadImageUrl,
  type FeedRowProps,
  type FeedSource,
  type RssItem,
  type ShownFeed,
} from 'mavlin.rss';
import { articleScreen, LargeHead, MediumHead } from './articleScreen';

/** An item as the rows of articles take it. */
const toArticle = (item: RssItem): Article => ({
  ...item,
  title: item.title ?? '',
  image: { id: '', type: '', url: getLeadImageUrl(item) },
});

const ArticleRow = ({ item, onPress }: FeedRowProps) => (
  <ListArticleView article={toArticle(item)} disableUppercasing onPress={onPress} />
);

const ArticleCell = ({ item, onPress }: FeedRowProps) => (
  <GridArticleView article={toArticle(item)} disableUppercasing onPress={onPress} />
);

const FeaturedArticle = ({ item, onPress }: FeedRowProps) => (
  <FeaturedArticleView article={toArticle(item)} onPress={onPress} />
);

type DetailsScreen =
  'mavlin.rss-news.ArticleDetailsScreen' | 'mavlin.wordpress.ArticleDetailsScreen';

/** Shows one article, from which the one below it can be opened in turn. */
function openArticle(
  detailsScreen: DetailsScreen,
  article: RssItem,
  items: readonly RssItem[],
): void {
  const { id, title } = article;

  navigateTo(detailsScreen, {
    id,
    article,
    nextArticle: items[items.indexOf(article) + 1],
    openArticle: (next: RssItem) => {
      openArticle(detailsScreen, next, items);
    },
    analyticsPayload: { itemId: id, itemName: title },
  });
}

/**
 * Lists and details of the articles that an extension gets from its feeds. `gridHeader` is a name of
 * `HeaderStyles`.
 */
export function articleScreens(
  ext: Ext<'mavlin.rss-news' | 'mavlin.wordpress'>,
  source: FeedSource,
  gridHeader?: string,
) {
  const list = feedScreens(source);
  const shared = {
    FeaturedRow: FeaturedArticle,
    open: (article: RssItem, { items }: ShownFeed) => {
      openArticle(ext('ArticleDetailsScreen'), article, items);
    },
  };
  const rows = list(ext('ArticlesListScreen'), { ...shared, Row: ArticleRow });
  const grid = list(ext('ArticlesGridScreen'), {
    ...shared,
    Row: ArticleCell,
    columns: 2,
    headerStyle: gridHeader,
  });

  // Whether the first article is featured, the settings say.
  return {
    ArticlesListScreen: rows,
    ArticlesFeaturedListScreen: rows,
    ArticlesGridScreen: grid,
    ArticlesFeaturedGridScreen: grid,
    ArticleDetailsScreen: articleScreen(ext('ArticleDetailsScreen'), LargeHead),
    ArticleMediumDetailsScreen: articleScreen(ext('ArticleMediumDetailsScreen'), MediumHead),
  };
}
