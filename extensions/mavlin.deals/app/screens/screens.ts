import type { ComponentType } from 'react';
import { connectStyle } from '@mavlin/theme';
import { MapListScreen } from 'mavlin.cms';
import { connect } from 'react-redux';
import { ext } from '../ext';
import { fetchDealListTransactions, fetchDealTransactions } from '../services/transactions';
import { getAllDeals, type Deal } from '../state';
import { DealDetailsScreen, LargeDealDetailsScreen, MediumDealDetailsScreen } from './dealDetails';
import { DealsGridScreen, DealsListScreen, DealsScreen, type DealsScreenProps } from './DealsScreen';
import { MyDealsScreen } from './MyDealsScreen';

const connectList = connect(MapListScreen.createMapStateToProps<Deal>(getAllDeals), MapListScreen.createMapDispatchToProps({ fetchDealTransactions, fetchDealListTransactions }));
const list = (styleName: string, screen: ComponentType<DealsScreenProps>) => connectList(connectStyle(ext(styleName))(screen));
const grid = list('DealsGridScreen', DealsGridScreen), rows = list('DealsListScreen', DealsListScreen);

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
