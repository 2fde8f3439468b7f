import { useState } from 'react';
import { connectStyle } from '@mavlin/theme';
import { Button, Caption, Divider, Icon, Row, Spinner, Text, View } from '@mavlin/ui';
import { isBusy, isError, isInitialized } from '@mavlin/vorsa-io';
import { ext } from '../ext';
import { text } from '../services/text';
import { isAboutPoints, type LoyaltyTransaction } from '../state';
import { TransactionItem } from './TransactionItem';

const AT_FIRST = 3;

interface Props {
  transactions: readonly LoyaltyTransaction[];
  /** Leads to the rest of them. Without it they unfold here. */
  onShowHistory?: () => void;
}

/** What has last happened on the card. */
export const TransactionHistoryView = connectStyle(ext('TransactionHistoryView'))(({
  transactions,
  onShowHistory,
}: Props) => {
  const [isWhole, setWhole] = useState(false);
  const listed = transactions.filter(isAboutPoints);
  const isEmpty =
    !isBusy(transactions) &&
    (isError(transactions) || (isInitialized(transactions) && !listed.length));

  return (
    <View>
      <Divider styleName="section-header">
        <Caption>{text('pointsHistoryTitle')}</Caption>
      </Divider>
      {isEmpty && (
        <Row styleName="small">
          <Icon name="activity" styleName="indicator" />
          <Text>{text('noHistory')}</Text>
        </Row>
      )}
      {!isEmpty && (
        <>
          {(isWhole ? listed : listed.slice(0, AT_FIRST)).map((transaction) => (
            <TransactionItem key={transaction.id} transaction={transaction} />
          ))}
          {isBusy(transactions) && !listed.length && <Spinner styleName="md-gutter" />}
          {!isWhole && (
            <View styleName="md-gutter h-center">
              <Button onPress={onShowHistory ?? (() => setWhole(true))}>
                <Text>{text('fullHistoryButton')}</Text>
              </Button>
            </View>
          )}
        </>
      )}
    </View>
  );
});
