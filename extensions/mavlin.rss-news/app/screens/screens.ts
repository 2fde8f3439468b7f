import { feedScreens } from 'mavlin.rss';
import { ext } from '../ext';
import { getNewsFeed } from '../state';
import { ArticleDetailsScreen, ArticleMediumDetailsScreen } from './ArticleDetailsScreen';
import { ArticlesGridScreen, ArticlesListScreen } from './ArticlesListScreen';

const list = feedScreens(getNewsFeed), rows = list(ArticlesListScreen, ext('ArticlesListScreen')), grid = list(ArticlesGridScreen, ext('ArticlesGridScreen'));

/** Whether the first article is featured, the settings say. */
export const screens = {
  ArticlesListScreen: rows,
  ArticlesFeaturedListScreen: rows,
  ArticlesGridScreen: grid,
  ArticlesFeaturedGridScreen: grid,
  ArticleDetailsScreen,
  ArticleMediumDetailsScreen,
};
