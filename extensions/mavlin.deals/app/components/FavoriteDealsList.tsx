import type { ReactNode } from 'react';
import { connectStyle } from '@mavlin/theme';
import { FavoritesListScreen, type FavoritesListScreenProps } from 'mavlin.favorites';
import { connect } from 'react-redux';
import { ext } from '../ext';
import { DEALS_SCHEMA, type Deal } from '../state';
import { DealGridView } from './dealViews';

interface Props extends FavoritesListScreenProps<Deal> {
  onPress: (deal: Deal, deals: readonly Deal[]) => void;
}

/** The user's favourite deals. It is part of a screen, which opens the deal that is pressed. */
class Favorites extends FavoritesListScreen<Deal, Props> {
  openDeal(deal: Deal): void {
    this.props.onPress(deal, this.props.data);
  }

  override getListProps() {
    return { ...super.getListProps(), columns: 2 };
  }

  override renderFavorite(deal: Deal): ReactNode {
    return <DealGridView deal={deal} onPress={this.openDeal} />;
  }
}

const connectFavorites = connect(
  FavoritesListScreen.createMapStateToProps<Deal>(DEALS_SCHEMA),
  FavoritesListScreen.createMapDispatchToProps(),
);

export const FavoriteDealsList = connectFavorites(
  connectStyle(ext('FavoriteDealsList'))(Favorites),
);
