import { useCallback, useEffect, useMemo } from 'react';
import { getRouteParams, type AppDispatch, type ScreenProps, type Screens } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import { ListView, Screen } from '@mavlin/ui';
import {
  cloneStatus,
  hasNext,
  inBackground,
  isBusy,
  isError,
  isInitialized,
  isValid,
} from '@mavlin/vorsa-io';
import { ListEnd } from 'mavlin.application';
import { useDispatch, useSelector } from 'react-redux';
import { CardPending } from '../components/CardPending';
import { HistoryTitle, NoTransactions } from '../components/TransactionHistoryView';
import { TransactionItem } from '../components/TransactionItem';
import { ext } from '../ext';
import { useStepTitle } from '../hooks/useStepTitle';
import { fetchMoreTransactions, refreshPoints } from '../services/card';
import { getTransactions, isAboutPoints, type LoyaltyTransaction } from '../state';
import { text } from '../texts';

const renderTransaction = (transaction: LoyaltyTransaction) => (
  <TransactionItem transaction={transaction} />
);

/** The transactions of the whole programme or of one place, and a function that loads more. */
function useHistory(placeId: string | undefined) {
  const dispatch = useDispatch<AppDispatch>();
  const all = useSelector(getTransactions);

  const isListed = useCallback(
    (transaction: LoyaltyTransaction) =>
      isAboutPoints(transaction) && (!placeId || transaction.transactionData?.location === placeId),
    [placeId],
  );

  const transactions = useMemo(() => {
    const listed = all.filter(isListed);
    cloneStatus(all, listed);
    return listed;
  }, [all, isListed]);

  const loadMore = useCallback(() => {
    inBackground(dispatch(fetchMoreTransactions(isListed)));
  }, [dispatch, isListed]);

  // A list without rows never reaches its end, so it loads no further page by itself.
  const isOnLaterPage = !transactions.length && isValid(all) && hasNext(all);

  useEffect(() => {
    if (isOnLaterPage) loadMore();
  }, [isOnLaterPage, loadMore]);

  return { transactions, loadMore };
}

declare module '@mavlin/core' {
  interface Screens {
    'mavlin.loyalty.PointsHistoryScreen': { place: { id: string } };
  }
}

function PlainPointsHistoryScreen({ navigation, route }: ScreenProps) {
  const { place } = getRouteParams<Screens['mavlin.loyalty.PointsHistoryScreen']>({ route });
  const dispatch = useDispatch<AppDispatch>();
  const { transactions, loadMore } = useHistory(place?.id);
  const isKnown = isInitialized(transactions) || isError(transactions);

  // A shortcut may open this screen before the card is loaded.
  useEffect(() => {
    if (!isKnown) dispatch(refreshPoints());
  }, [dispatch, isKnown]);

  useStepTitle(navigation, text('pointsHistoryNavBarTitle'));

  if (!isKnown) {
    return (
      <Screen>
        <CardPending />
      </Screen>
    );
  }

  if (!transactions.length) {
    return (
      <Screen>
        <HistoryTitle />
        <NoTransactions transactions={transactions} />
      </Screen>
    );
  }

  return (
    <Screen>
      <ListView
        data={transactions}
        renderHeader={HistoryTitle}
        renderRow={renderTransaction}
        loading={isBusy(transactions)}
        onLoadMore={loadMore}
        renderFooter={() => (
          <ListEnd
            list={transactions}
            onRetry={() => dispatch(refreshPoints())}
            onLoadMore={loadMore}
          />
        )}
      />
    </Screen>
  );
}

/** All transactions of the card, or those at one place. */
export const PointsHistoryScreen = connectStyle(ext('PointsHistoryScreen'))(
  PlainPointsHistoryScreen,
);
