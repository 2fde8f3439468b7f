import { lateScreens } from '@mavlin/ui';

export const screens = lateScreens(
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
