import { lateScreens } from '@mavlin/ui';

export const screens = lateScreens(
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
