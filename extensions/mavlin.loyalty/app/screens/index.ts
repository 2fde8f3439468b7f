import { lateScreens } from '@mavlin/ui';
import { loginRequired } from 'mavlin.auth';

const late = lateScreens(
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

const {
  PointsCardScreen,
  PointsSmallCardScreen,
  PointsHistoryScreen,
  RewardsListScreen,
  RewardsProgressScreen,
  PunchCardListScreen,
  VerificationScreen,
  PlacesListScreen,
} = late;

for (const screen of [
  PointsCardScreen,
  PointsSmallCardScreen,
  PointsHistoryScreen,
  RewardsListScreen,
  RewardsProgressScreen,
  PunchCardListScreen,
  VerificationScreen,
  PlacesListScreen,
]) {
  loginRequired(screen);
}

export const screens = late;
