import { feedScreens } from 'mavlin.rss';
import { ArticleDetailsScreen, ArticleMediumDetailsScreen } from './ArticleDetailsScreen';
import { ArticlesGridScreen, ArticlesListScreen } from './ArticlesListScreen';

/**
 * Lists and details of the articles that an extension gets from its feeds. `operations` are those
 * of feeds that the proxy doesn't read.
 */
export function articleScreens(
  ext: (name: string) => string,
  getFeed: Parameters<typeof feedScreens>[0],
  operations?: object,
) {
  const list = feedScreens(getFeed, { detailsScreen: ext('ArticleDetailsScreen'), operations });
  const rows = list(ArticlesListScreen, ext('ArticlesListScreen'));
  const grid = list(ArticlesGridScreen, ext('ArticlesGridScreen'));
  // Whether the first article is featured, the settings say.
  return {
    ArticlesListScreen: rows,
    ArticlesFeaturedListScreen: rows,
    ArticlesGridScreen: grid,
    ArticlesFeaturedGridScreen: grid,
    ArticleDetailsScreen,
    ArticleMediumDetailsScreen,
  };
}
