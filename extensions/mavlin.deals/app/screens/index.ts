import { lazyScreens } from '@mavlin/ui';

export const screens = lazyScreens(
  () => import('./screens'),
  [
    'DealsScreen',
    'DealsGridScreen',
    'FeaturedDealsGridScreen',
    'DealsListScreen',
    'FeaturedDealsListScreen',
    'DealDetailsScreen',
    'LargeDealDetailsScreen',
    'MediumDealDetailsScreen',
    'MyDealsScreen',
  ],
);
