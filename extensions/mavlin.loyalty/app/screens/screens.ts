import type { ComponentType } from 'react';
import type { AppState } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import type { Collection } from '@mavlin/vorsa-io';
import { CmsListScreen, currentLocation } from 'mavlin.cms';
import { connect } from 'react-redux';
import { withProgram } from '../components/withProgram';
import { ext } from '../ext';
import { refreshPoints } from '../services/card';
import { fetchRewards } from '../services/rewards';
import type { LoyaltyPlace, StoredReward } from '../state';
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
import {
  PunchCardListScreen,
  RewardsListScreen,
  RewardsProgressScreen,
  type RewardsListProps,
} from './rewardLists';
import { SinglePlaceMap } from './SinglePlaceMap';
import { StampCardScreen } from './StampCardScreen';
import { VerificationScreen } from './VerificationScreen';

const connectPlaces = connect(
  CmsListScreen.createMapStateToProps<LoyaltyPlace>((state) => state[ext()].allLocations),
  CmsListScreen.createMapDispatchToProps({ refreshPoints }),
);

type Lists = (state: AppState) => Readonly<Record<string, Collection<StoredReward>>>;

function rewards(styleName: string, selector: Lists, screen: ComponentType<RewardsListProps>) {
  const connectList = connect(
    CmsListScreen.createMapStateToProps<StoredReward>(selector),
    CmsListScreen.createMapDispatchToProps({ fetchRewards }),
  );
  return withProgram(connectList(connectStyle(ext(styleName))(screen)));
}

const pointRewards: Lists = (state) => state[ext()].allPointRewards;
const punchCards: Lists = (state) => state[ext()].allPunchCards;

export const screens = {
  PointsCardScreen,
  PointsSmallCardScreen,
  PointsHistoryScreen,
  PointsEarnedScreen,
  RewardsListScreen: rewards('RewardsListScreen', pointRewards, RewardsListScreen),
  RewardsProgressScreen: rewards('RewardsListScreen', pointRewards, RewardsProgressScreen),
  PunchCardListScreen: rewards('PunchCardListScreen', punchCards, PunchCardListScreen),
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
