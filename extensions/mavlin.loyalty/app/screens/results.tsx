import { useState } from 'react';
import { getRouteParams, type AppDispatch, type ScreenProps } from '@mavlin/core';
import { Button, Subtitle, Text, Title } from '@mavlin/ui';
import { connectStyle, type Style } from '@mavlin/theme';
import { useOneAtATime } from 'mavlin.application';
import { randomId } from '@mavlin/device';
import { closeModal, navigateTo } from 'mavlin.navigation';
import { useDispatch } from 'react-redux';
import { ButtonRow } from '../components/ButtonRow';
import { formatPoints } from '../components/PointsButtons';
import { ResultView } from '../components/ResultView';
import { pressAgain } from '../components/SendButton';
import { ext } from '../ext';
import { useLastStep } from '../hooks/useLastStep';
import { useReceiptCurrency } from '../hooks/useReceiptCurrency';
import type { FlowParams } from '../services/flow';
import { redeemReward } from '../services/transactions';
import type { TransactionData } from '../state';
import { text } from '../texts';

/** Closes the flow, and so leads back to where the user has opened it. */
const DoneButton = ({ title }: { title: string }) => (
  <Button styleName="confirmation" onPress={closeModal}>
    <Text>{title}</Text>
  </Button>
);

function PlainPointsEarnedScreen({
  navigation,
  route,
  style,
}: ScreenProps & { style: { points?: Style } }) {
  const { data, points = 0 } = getRouteParams<FlowParams & { data: TransactionData }>({ route });
  const { formatAmount } = useReceiptCurrency();
  useLastStep(navigation, text('pointsEarnedNavBarTitle'));
  return (
    <ResultView>
      {!!data?.amount && (
        <Subtitle styleName="oval-highlight">
          {text('pointsEarnedAmountSpent', { amountSpent: formatAmount(data.amount) })}
        </Subtitle>
      )}
      <Title style={style.points}>{`+${formatPoints(points)}`}</Title>
      <Title>{text('pointsEarnedCongratulations')}</Title>
      <Subtitle>{text('pointsEarnedMessage', { count: points })}</Subtitle>
      <DoneButton title={text('confirmButton')} />
    </ResultView>
  );
}

export const PointsEarnedScreen = connectStyle(ext('PointsEarnedScreen'))(PlainPointsEarnedScreen);

function PlainTransactionProcessedScreen({ navigation, route }: ScreenProps) {
  const { points = 0, redeemed } = getRouteParams<FlowParams & { redeemed: boolean }>({ route });
  useLastStep(navigation, text('rewardRedemptionCongratulation'));
  return (
    <ResultView icon={redeemed ? 'trophy' : 'stamp'}>
      <Subtitle styleName="h-center">
        {redeemed
          ? text('rewardRedemptionMessage')
          : text('punchCardStampedMessage', { count: points })}
      </Subtitle>
      <DoneButton title={text('rewardRedemptionContinueButton')} />
    </ResultView>
  );
}

export const TransactionProcessedScreen = connectStyle(ext('TransactionProcessedScreen'))(
  PlainTransactionProcessedScreen,
);

function PlainRedeemOrContinueScreen({ navigation, route }: ScreenProps) {
  const { reward, points, authorization } = getRouteParams<FlowParams>({ route });
  const { isRunning, run } = useOneAtATime();
  const [transactionId] = useState(randomId);
  const dispatch = useDispatch<AppDispatch>();
  const redeemButton = text('redeemNowButton');
  useLastStep(navigation, text('redeemRewardNavBarTitle'));

  const redeem = () =>
    dispatch(
      redeemReward({
        transactionId,
        authorization: authorization!,
        reward: reward!,
        retryHint: pressAgain(redeemButton),
      }),
    );

  return (
    <ResultView icon="stamp">
      <Subtitle styleName="h-center">{text('redeemMessage')}</Subtitle>
      <ButtonRow>
        <Button
          styleName="secondary"
          disabled={isRunning}
          onPress={() => navigateTo(ext('TransactionProcessedScreen'), { points })}
        >
          <Text>{text('redeemLaterButton')}</Text>
        </Button>
        <Button styleName="confirmation" disabled={isRunning} onPress={() => run(redeem)}>
          <Text>{redeemButton}</Text>
        </Button>
      </ButtonRow>
    </ResultView>
  );
}

/** Shown after the last stamp of a punch card: its reward can be redeemed at once or later. */
export const RedeemOrContinueScreen = connectStyle(ext('RedeemOrContinueScreen'))(
  PlainRedeemOrContinueScreen,
);
