import { lazyScreens } from '@mavlin/ui';

export const screens = lazyScreens(
  () => import('./screens'),
  [
    'ArticlesScreen',
    'GridArticlesScreen',
    'FixedGridArticlesScreen',
    'CompactListArticlesScreen',
    'FeaturedCompactListArticlesScreen',
    'LargeListArticlesScreen',
    'MediumListArticlesScreen',
    'FeaturedMediumListArticlesScreen',
    'TileListArticlesScreen',
    'Grid122ArticlesScreen',
    'FeaturedGrid122ArticlesScreen',
    'ArticleDetailsScreen',
    'LargeArticleDetailsScreen',
    'SolidNavbarLargeArticleDetailsScreen',
    'SolidNavbarMediumArticleDetailsScreen',
    'ClearNavbarMediumArticleDetailsScreen',
    'SolidNavbarMediumArticleDetailsNoDateScreen',
    'ExternalUrlArticleDetailsScreen',
    'ArticlesSearchScreen',
    'LargeListArticlesSearchScreen',
    'MediumListArticlesSearchScreen',
    'TileListArticlesSearchScreen',
  ],
);
