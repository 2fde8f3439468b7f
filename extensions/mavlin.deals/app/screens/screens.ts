import type { ComponentType } from 'react';
import type { AppState, ScreenProps } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import { MapListScreen } from 'mavlin.cms';
import { connect } from 'react-redux';
import { ext } from '../ext';
import { fetchDealListTransactions, fetchDealTransactions } from '../services/transactions';
import { getAccountId, getAllDeals, type Deal } from '../state';
import { DealDetailsScreen, LargeDealDetailsScreen, MediumDealDetailsScreen } from './dealDetails';
import {
  DealsGridScreen,
  DealsListScreen,
  DealsScreen,
  type DealsScreenProps,
} from './DealsScreen';
import { MyDealsScreen } from './MyDealsScreen';

const mapListToProps = MapListScreen.createMapStateToProps<Deal>(getAllDeals);

const mapStateToProps = (state: AppState, props: ScreenProps) => ({
  ...mapListToProps(state, props),
  accountId: getAccountId(state),
});

const connectList = connect(
  mapStateToProps,
  MapListScreen.createMapDispatchToProps({ fetchDealTransactions, fetchDealListTransactions }),
);

const list = (styleName: string, screen: ComponentType<DealsScreenProps>) =>
  connectList(connectStyle(ext(styleName))(screen));

const grid = list('DealsGridScreen', DealsGridScreen);
const rows = list('DealsListScreen', DealsListScreen);

/** Whether the first deal is featured is a setting of the screen, whichever name was chosen. */
export const screens = {
  DealsScreen: list('DealsScreen', DealsScreen),
  DealsGridScreen: grid,
  FeaturedDealsGridScreen: grid,
  DealsListScreen: rows,
  FeaturedDealsListScreen: rows,
  DealDetailsScreen,
  LargeDealDetailsScreen,
  MediumDealDetailsScreen,
  MyDealsScreen,
};
