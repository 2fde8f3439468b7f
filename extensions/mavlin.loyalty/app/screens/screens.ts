import type { AppState } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import { CmsListScreen, currentLocation } from 'mavlin.cms';
import { connect } from 'react-redux';
import { PunchCardView, RewardListView, RewardMediumListView } from '../components/rewardViews';
import { withProgram } from '../components/withProgram';
import { ext } from '../ext';
import { refreshPointsQuietly } from '../services/card';
import {
  CMS_PUNCHCARDS_SCHEMA,
  POINT_REWARDS_SCHEMA,
  PUNCH_REWARDS_SCHEMA,
  REWARDS_SCHEMA,
  type LoyaltyPlace,
} from '../state';
import { AssignPointsScreen } from './AssignPointsScreen';
import { PointsCardScreen, PointsSmallCardScreen } from './cardScreens';
import { FavoritesList } from './FavoritesList';
import { NoProgramScreen } from './NoProgramScreen';
import { PinVerificationScreen } from './PinVerificationScreen';
import {
  GaugeRewardsPlaceDetails,
  LargeImageGaugeRewardsPlaceDetails,
  NoImageGaugeRewardsPlaceDetails,
  PlaceDetails,
} from './placeDetails';
import { PlacesList, type PlacesListProps } from './PlacesList';
import { PointsHistoryScreen } from './PointsHistoryScreen';
import { PointsEarnedScreen, RedeemOrContinueScreen, TransactionProcessedScreen } from './results';
import { RewardDetailsScreen } from './RewardDetailsScreen';
import { rewardsList } from './rewardsList';
import { SinglePlaceMap } from './SinglePlaceMap';
import { StampCardScreen } from './StampCardScreen';
import { VerificationScreen } from './VerificationScreen';

const connectPlaces = connect(
  CmsListScreen.createMapStateToProps<LoyaltyPlace>((state) => state[ext()].allLocations),
  CmsListScreen.createMapDispatchToProps({ refreshPoints: refreshPointsQuietly }),
);

/** Rewards that cost points. */
const pointRewards = {
  schema: POINT_REWARDS_SCHEMA,
  cmsSchema: REWARDS_SCHEMA,
  lists: (state: AppState) => state[ext()].allPointRewards,
};

/** Rewards that cost stamps. */
const punchCards = {
  schema: PUNCH_REWARDS_SCHEMA,
  cmsSchema: CMS_PUNCHCARDS_SCHEMA,
  lists: (state: AppState) => state[ext()].allPunchCards,
};

export const screens = {
  PointsCardScreen,
  PointsSmallCardScreen,
  PointsHistoryScreen,
  PointsEarnedScreen,
  RewardsListScreen: rewardsList('RewardsListScreen', {
    ...pointRewards,
    Row: RewardListView,
  }),
  /** With a progress bar for each reward. */
  RewardsProgressScreen: rewardsList('RewardsListScreen', {
    ...pointRewards,
    Row: RewardMediumListView,
  }),
  PunchCardListScreen: rewardsList('PunchCardListScreen', {
    ...punchCards,
    Row: PunchCardView,
  }),
  RewardDetailsScreen,
  VerificationScreen,
  PinVerificationScreen,
  AssignPointsScreen,
  StampCardScreen,
  RedeemOrContinueScreen,
  TransactionProcessedScreen,
  PlacesListScreen: withProgram(
    connectPlaces(connectStyle(ext('PlacesList'))(currentLocation<PlacesListProps>(PlacesList))),
  ),
  FavoritesListScreen: FavoritesList,
  SinglePlaceMap,
  NoProgramScreen,
  PlaceDetails,
  GaugeRewardsPlaceDetails,
  LargeImageGaugeRewardsPlaceDetails,
  NoImageGaugeRewardsPlaceDetails,
};
