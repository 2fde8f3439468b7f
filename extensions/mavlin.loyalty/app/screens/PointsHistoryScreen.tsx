import { useEffect, useMemo } from 'react';
import { getRouteParams, type AppDispatch, type ScreenProps } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import { Screen, ScrollView } from '@mavlin/ui';
import { cloneStatus, isError, isInitialized } from '@mavlin/vorsa-io';
import { useDispatch, useSelector } from 'react-redux';
import { CardPending } from '../components/CardPending';
import { TransactionHistoryView } from '../components/TransactionHistoryView';
import { ext } from '../ext';
import { refreshPoints } from '../services/card';
import { useStepTitle } from '../services/flow';
import { getTransactions } from '../state';
import { text } from '../texts';

function PlainPointsHistoryScreen({ navigation, route }: ScreenProps) {
  const { place } = getRouteParams<{ place: { id: string } }>({ route });
  const dispatch = useDispatch<AppDispatch>();
  const all = useSelector(getTransactions);
  const isKnown = isInitialized(all) || isError(all);
  const placeId = place?.id;

  // A shortcut may lead here without the card that it belongs to.
  useEffect(() => {
    if (!isKnown) dispatch(refreshPoints());
  }, [dispatch, isKnown]);

  const transactions = useMemo(() => {
    if (!placeId) return all;
    const here = all.filter(({ transactionData }) => transactionData?.location === placeId);
    cloneStatus(all, here);
    return here;
  }, [all, placeId]);

  useStepTitle(navigation, text('pointsHistoryNavBarTitle'));

  if (!isKnown) {
    return (
      <Screen>
        <CardPending />
      </Screen>
    );
  }

  return (
    <Screen>
      <ScrollView>
        <TransactionHistoryView transactions={transactions} />
      </ScrollView>
    </Screen>
  );
}

/** What has happened on the card, or at one place. */
export const PointsHistoryScreen = connectStyle(ext('PointsHistoryScreen'))(
  PlainPointsHistoryScreen,
);
