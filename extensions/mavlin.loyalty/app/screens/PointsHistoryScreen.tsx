import { useMemo } from 'react';
import { getRouteParams, type ScreenProps } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import { Screen, ScrollView } from '@mavlin/ui';
import { cloneStatus } from '@mavlin/vorsa-io';
import { useSelector } from 'react-redux';
import { TransactionHistoryView } from '../components/TransactionHistoryView';
import { ext } from '../ext';
import { useStepTitle } from '../services/flow';
import { text } from '../services/text';
import { getTransactions } from '../state';

/** What has happened on the card, or at one place. */
export const PointsHistoryScreen = connectStyle(ext('PointsHistoryScreen'))(({
  navigation,
  route,
}: ScreenProps) => {
  const { place } = getRouteParams<{ place: { id: string } }>({ route });
  const all = useSelector(getTransactions);
  const placeId = place?.id;

  const transactions = useMemo(() => {
    if (!placeId) return all;
    const here = all.filter(({ transactionData }) => transactionData?.location === placeId);
    cloneStatus(all, here);
    return here;
  }, [all, placeId]);

  useStepTitle(navigation, text('pointsHistoryNavBarTitle'));

  return (
    <Screen>
      <ScrollView>
        <TransactionHistoryView transactions={transactions} />
      </ScrollView>
    </Screen>
  );
});
