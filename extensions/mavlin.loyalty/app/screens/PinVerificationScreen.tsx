import { useState } from 'react';
import { getRouteParams, I18n, type AppDispatch, type ScreenProps } from '@mavlin/core';
import { alert, randomId } from '@mavlin/device';
import { connectStyle } from '@mavlin/theme';
import { Button, Screen, Subtitle, Text, TextInput, View } from '@mavlin/ui';
import { isRefusal, useOneAtATime } from 'mavlin.application';
import { getCurrentRoute } from 'mavlin.navigation';
import { Keyboard } from 'react-native';
import { useDispatch } from 'react-redux';
import { ext } from '../ext';
import { authorizePointsByPin } from '../services/authorize';
import { useStepTitle, type FlowParams } from '../services/flow';
import { redeemReward, showError, verifyPin } from '../services/transactions';
import { text } from '../texts';

/** Without an answer nothing is known of the PIN. */
function showFailure(failure: unknown): void {
  if (!isRefusal(failure)) return showError(failure);
  alert(text('wrongPinErrorTitle'), text('wrongPinErrorMessage'), [
    { text: I18n.t('mavlin.application.tryAgainButton') },
  ]);
}

function PlainPinVerificationScreen({ navigation, route }: ScreenProps) {
  const button = text('rewardRedemptionContinueButton');
  const { place, reward, redeem } = getRouteParams<FlowParams>({ route });
  const [pin, setPin] = useState('');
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
      // The customer gets her phone back, also when it could not be checked: she must not find the
      // PIN here.
      setPin('');
    }

    // The cashier has turned back meanwhile: the customer must not be left alone with what her PIN
    // allows.
    if (getCurrentRoute()?.key !== from) return;
    const authorization = { authorizationType: 'pin', data: { pin }, placeId: place?.id } as const;
    if (redeem && reward) {
      const howToRepeat = text('typePinAgainMessage', { button });
      return dispatch(redeemReward({ transactionId, authorization, reward, howToRepeat }));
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
          value={pin}
          onChangeText={setPin}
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

/** On the customer's phone: a cashier vouches with her PIN for what comes next. */
export const PinVerificationScreen = connectStyle(ext('PinVerificationScreen'))(
  PlainPinVerificationScreen,
);
