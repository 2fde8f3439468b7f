import type { AppState, ScreenProps } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import { MapListScreen } from 'mavlin.cms';
import { connect } from 'react-redux';
import { DealGridView, DealListView, type DealViewProps } from '../components/dealViews';
import { ext } from '../ext';
import { fetchDealListTransactions, fetchDealTransactions } from '../services/transactions';
import { getAccountId, getAllDeals, type Deal } from '../state';
import { DealDetailsScreen, LargeDealDetailsScreen, MediumDealDetailsScreen } from './dealDetails';
import { DealsScreen, type DealsLayout, type DealsScreenProps } from './DealsScreen';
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

function list(styleName: string, layout: DealsLayout) {
  const Deals = (props: Omit<DealsScreenProps, keyof DealsLayout>) => (
    <DealsScreen {...props} {...layout} />
  );
  return connectList(connectStyle(ext(styleName))(Deals));
}

const WideDealView = (props: DealViewProps) => <DealGridView {...props} isWide />;

/** A grid with one wide card in each row. */
const cards = list('DealsScreen', {
  Row: WideDealView,
  listProps: { columns: 2, isWide: () => true },
  listButton: 'dealsListButton',
});

const grid = list('DealsGridScreen', {
  Row: DealGridView,
  listProps: { columns: 2 },
  listButton: 'dealsGridButton',
});

const rows = list('DealsListScreen', { Row: DealListView, listButton: 'dealsListButton' });

/** The "Featured" screens are the same: the setting `hasFeaturedItem` features the first deal. */
export const screens = {
  DealsScreen: cards,
  DealsGridScreen: grid,
  FeaturedDealsGridScreen: grid,
  DealsListScreen: rows,
  FeaturedDealsListScreen: rows,
  DealDetailsScreen,
  LargeDealDetailsScreen,
  MediumDealDetailsScreen,
  MyDealsScreen,
};
