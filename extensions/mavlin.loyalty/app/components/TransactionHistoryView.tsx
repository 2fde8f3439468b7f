import type { AppDispatch } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import { Button, Caption, Divider, Icon, Row, Spinner, Text, View } from '@mavlin/ui';
import { hasNext, isBusy, isError } from '@mavlin/vorsa-io';
import { FailedView } from 'mavlin.application';
import { useDispatch } from 'react-redux';
import { ext } from '../ext';
import { refreshPoints } from '../services/card';
import { isAboutPoints, type LoyaltyTransaction } from '../state';
import { text } from '../texts';
import { TransactionItem } from './TransactionItem';

const PREVIEW_LENGTH = 3;

interface Props {
  transactions: readonly LoyaltyTransaction[];
  /** Opens the list of all transactions. */
  onShowHistory: () => void;
}

function PlainTransactionHistoryView({ transactions, onShowHistory }: Props) {
  const listed = transactions.filter(isAboutPoints);
  // The first page may be only about stamps.
  const hasHistory = listed.length > 0 || hasNext(transactions);

  return (
    <View>
      <HistoryTitle />
      {!hasHistory && <NoTransactions transactions={transactions} />}
      {listed.slice(0, PREVIEW_LENGTH).map((transaction) => (
        <TransactionItem key={transaction.id} transaction={transaction} />
      ))}
      {hasHistory && (
        <View styleName="md-gutter h-center">
          <Button onPress={onShowHistory}>
            <Text>{text('fullHistoryButton')}</Text>
          </Button>
        </View>
      )}
    </View>
  );
}

/** The latest transactions of the card. */
export const TransactionHistoryView = connectStyle(ext('TransactionHistoryView'))(
  PlainTransactionHistoryView,
);

export const HistoryTitle = () => (
  <Divider styleName="section-header">
    <Caption>{text('pointsHistoryTitle')}</Caption>
  </Divider>
);

/** Stands in place of an empty list, and tells why it is empty. */
export function NoTransactions({ transactions }: Pick<Props, 'transactions'>) {
  const dispatch = useDispatch<AppDispatch>();
  if (isBusy(transactions)) return <Spinner styleName="md-gutter" />;
  if (isError(transactions)) return <FailedView onRetry={() => dispatch(refreshPoints())} />;

  return (
    <Row styleName="small">
      <Icon name="activity" styleName="indicator" />
      <Text>{text('noHistory')}</Text>
    </Row>
  );
}
