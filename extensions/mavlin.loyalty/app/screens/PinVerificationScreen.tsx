import { useState } from 'react';
import {
  getRouteParams,
  I18n,
  toLatinDigits,
  type AppDispatch,
  type ScreenProps,
} from '@mavlin/core';
import { alert, randomId } from '@mavlin/device';
import { connectStyle } from '@mavlin/theme';
import { Button, Screen, Subtitle, Text, TextInput, View } from '@mavlin/ui';
import { isRefusal, useOneAtATime } from 'mavlin.application';
import { getCurrentRoute } from 'mavlin.navigation';
import { Keyboard } from 'react-native';
import { useDispatch } from 'react-redux';
import { ext } from '../ext';
import { useStepTitle } from '../hooks/useStepTitle';
import { authorizePointsByPin } from '../services/authorize';
import type { FlowParams } from '../services/flow';
import { redeemReward, showError, verifyPin } from '../services/transactions';
import { text } from '../texts';

/** Only the service can say that a PIN is wrong; any other failure says nothing about it. */
function showFailure(failure: unknown): void {
  if (!isRefusal(failure)) return showError(failure);
  alert(text('wrongPinErrorTitle'), text('wrongPinErrorMessage'), [
    { text: I18n.t('mavlin.application.tryAgainButton') },
  ]);
}

function PlainPinVerificationScreen({ navigation, route }: ScreenProps) {
  const button = text('rewardRedemptionContinueButton');
  const { place, reward, redeem } = getRouteParams<FlowParams>({ route });
  const [typed, setTyped] = useState('');
  const pin = toLatinDigits(typed);
  const [transactionId] = useState(randomId);
  const { isRunning, run } = useOneAtATime();
  const dispatch = useDispatch<AppDispatch>();
  useStepTitle(navigation, text('pinVerificationNavBarTitle'));

  const verify = async () => {
    const from = getCurrentRoute()?.key;
    Keyboard.dismiss();
    try {
      await dispatch(verifyPin(pin, place?.id));
    } catch (failure) {
      return showFailure(failure);
    } finally {
      // The customer gets her phone back, and must not find the PIN on it.
      setTyped('');
    }

    // The cashier may have left this screen meanwhile. The customer must not be left alone with a
    // screen that books points with the cashier's PIN.
    if (getCurrentRoute()?.key !== from) return;
    const authorization = { authorizationType: 'pin', data: { pin }, placeId: place?.id } as const;
    if (redeem && reward) {
      const retryHint = text('typePinAgainMessage', { button });
      return dispatch(redeemReward({ transactionId, authorization, reward, retryHint }));
    }

    authorizePointsByPin({ authorization, place, reward });
  };

  return (
    <Screen styleName="paper">
      <View styleName="md-gutter">
        <Subtitle styleName="h-center md-gutter-vertical">
          {text('cashierVerificationMessage')}
        </Subtitle>
        <TextInput
          placeholder={text('pinPlaceholder')}
          value={typed}
          onChangeText={setTyped}
          autoFocus
          secureTextEntry
          autoCapitalize="none"
          autoComplete="off"
          autoCorrect={false}
          keyboardType="number-pad"
          returnKeyType="done"
        />
        <Button
          styleName="confirmation full-width md-gutter-top"
          disabled={isRunning || !pin}
          onPress={() => run(verify)}
        >
          <Text>{button}</Text>
        </Button>
      </View>
    </Screen>
  );
}

/** On the customer's phone: a cashier types her PIN, which authorises the next transaction. */
export const PinVerificationScreen = connectStyle(ext('PinVerificationScreen'))(
  PlainPinVerificationScreen,
);
