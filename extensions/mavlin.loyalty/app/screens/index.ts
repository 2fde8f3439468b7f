import { lazyScreens } from '@mavlin/ui';
import { loginRequired } from 'mavlin.auth';

export const screens = lazyScreens(
  () => import('./screens'),
  [
    'PointsCardScreen',
    'PointsSmallCardScreen',
    'PointsHistoryScreen',
    'PointsEarnedScreen',
    'RewardsListScreen',
    'RewardsProgressScreen',
    'PunchCardListScreen',
    'RewardDetailsScreen',
    'VerificationScreen',
    'PinVerificationScreen',
    'AssignPointsScreen',
    'StampCardScreen',
    'RedeemOrContinueScreen',
    'TransactionProcessedScreen',
    'PlacesListScreen',
    'FavoritesListScreen',
    'SinglePlaceMap',
    'NoProgramScreen',
    'PlaceDetails',
    'GaugeRewardsPlaceDetails',
    'LargeImageGaugeRewardsPlaceDetails',
    'NoImageGaugeRewardsPlaceDetails',
  ],
);

for (const screen of [
  screens.PointsCardScreen,
  screens.PointsSmallCardScreen,
  screens.PointsHistoryScreen,
  screens.RewardsListScreen,
  screens.RewardsProgressScreen,
  screens.PunchCardListScreen,
  screens.VerificationScreen,
  screens.PlacesListScreen,
]) {
  loginRequired(screen);
}
