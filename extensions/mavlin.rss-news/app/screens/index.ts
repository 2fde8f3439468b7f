import { lazyScreens } from '@mavlin/ui';

export const screens = lazyScreens(
  () => import('./screens'),
  [
    'ArticlesListScreen',
    'ArticlesFeaturedListScreen',
    'ArticlesGridScreen',
    'ArticlesFeaturedGridScreen',
    'ArticleDetailsScreen',
    'ArticleMediumDetailsScreen',
  ],
);
