import { useContext, useEffect } from 'react';
import { I18n, LocalizationContext, type AppDispatch, type AppState } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import { Caption, Divider, ListView, type ListStyle } from '@mavlin/ui';
import { inBackground, isBusy, next } from '@mavlin/vorsa-io';
import { openInModal } from 'mavlin.navigation';
import { useDispatch, useSelector } from 'react-redux';
import { ext } from '../ext';
import { fetchPlaceDeals } from '../services/deals';
import { getPlaceDeals, type Deal } from '../state';
import { DealListItem } from './DealListItem';

export const DEALS_DETAILS_SCREEN = 'mavlin.deals.LargeDealDetailsScreen';

interface ListProps {
  deals: readonly Deal[];
  loading: boolean;
  onLoadMore: () => void;
  style: { list?: ListStyle };
}

function PlainPlaceDealsList({ deals, loading, onLoadMore, style }: ListProps) {
  const open = (deal: Deal): void => {
    const index = deals.findIndex(({ id }) => id === deal.id);
    openInModal(DEALS_DETAILS_SCREEN, {
      deal,
      nextDeal: deals[index + 1],
      previousDeal: deals[index - 1],
      onOpenDealDetails: open,
      hasFavoriteButton: true,
      catalogId: deal.catalog,
    });
  };

  return (
    <ListView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      data={deals}
      loading={loading}
      onLoadMore={onLoadMore}
      renderRow={(deal) => <DealListItem deal={deal} onDealPress={open} />}
      style={style.list}
    />
  );
}

/** A horizontal list of deals. The details of a deal link to the next and the previous one. */
const PlaceDealsList = connectStyle(ext('PlaceDealsList'))(PlainPlaceDealsList);

function PlainPlaceDealsSection({ placeId }: { placeId: string }) {
  const dispatch = useDispatch<AppDispatch>();
  const locale = useContext(LocalizationContext);
  const deals = useSelector((state: AppState) => getPlaceDeals(state, placeId));

  useEffect(() => {
    inBackground(dispatch(fetchPlaceDeals(placeId)));
  }, [dispatch, placeId, locale]);

  const loadMore = () => {
    inBackground(dispatch(next(deals)));
  };

  if (!deals.length) return null;

  return (
    <>
      <Divider styleName="section-header">
        <Caption>{I18n.t(ext('dealsSectionTitle')).toUpperCase()}</Caption>
      </Divider>
      <PlaceDealsList deals={deals} loading={isBusy(deals)} onLoadMore={loadMore} />
    </>
  );
}

/** The current deals of a place. Renders nothing if there are none. */
export const PlaceDealsSection = connectStyle(ext('PlaceDealsSection'))(PlainPlaceDealsSection);
