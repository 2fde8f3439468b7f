import { useEffect, useLayoutEffect } from 'react';
import { getRouteParams, type AppDispatch, type AppState, type ScreenProps } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import {
  Button,
  Caption,
  ImageBackground,
  Row,
  Screen,
  ScrollView,
  SimpleHtml,
  Text,
  Tile,
  Title,
  View,
} from '@mavlin/ui';
import { getOne } from '@mavlin/vorsa-io';
import { imageSource } from 'mavlin.layouts';
import { composeNavigationStyles, openInModal } from 'mavlin.navigation';
import { useDispatch, useSelector } from 'react-redux';
import { RewardProgressBar } from '../components/RewardProgressBar';
import { Stamps } from '../components/Stamps';
import { ext } from '../ext';
import { refreshPointsQuietly } from '../services/card';
import { isReached } from '../services/gauge';
import { getPoints, isPunchCard, type LoyaltyReward } from '../state';
import { text } from '../texts';

interface Params {
  reward: LoyaltyReward;
  place?: { id: string };
}

declare module '@mavlin/core' {
  interface Screens {
    'mavlin.loyalty.RewardDetailsScreen': Params;
  }
}

/** The latest version of a reward: the screen may have been opened before the last stamp. */
function useReward(given: LoyaltyReward): LoyaltyReward {
  const stored = useSelector((state: AppState) =>
    given.type ? getOne(given.id, state, given.type) : undefined,
  );
  return stored
    ? { ...given, ...stored, parentCategoryId: given.parentCategoryId, location: given.location }
    : given;
}

function PlainRewardDetailsScreen({ navigation, route }: ScreenProps) {
  const params = getRouteParams<Params>({ route });
  const reward = useReward(params.reward!);
  const { title, image, description } = reward;
  const pointsRequired = reward.pointsRequired ?? 0;
  const isStamped = isPunchCard(reward);
  const cardPoints = useSelector((state: AppState) => getPoints(state, params.place?.id) ?? 0);
  const redeem = isReached(isStamped ? (reward.points ?? 0) : cardPoints, pointsRequired);
  const dispatch = useDispatch<AppDispatch>();

  // A cashier may have booked points on her own phone since the list was loaded.
  useEffect(() => {
    dispatch(refreshPointsQuietly());
  }, [dispatch]);

  useLayoutEffect(() => {
    navigation?.setOptions({ ...composeNavigationStyles(['clear', 'solidify']), title: '' });
  }, [navigation]);

  return (
    <Screen styleName="paper">
      <ScrollView>
        <ImageBackground
          styleName="large placeholder"
          source={imageSource(image?.url)}
          animationName="hero"
        />
        <Tile styleName="text-centric">
          <Title styleName="md-gutter-bottom">{title}</Title>
          {isStamped ? (
            <Stamps reward={reward} />
          ) : (
            <>
              <Caption>{text('rewardPointRequirement', { count: pointsRequired })}</Caption>
              <Row styleName="stretch">
                <RewardProgressBar points={cardPoints} pointsRequired={pointsRequired} />
              </Row>
            </>
          )}
          {(isStamped || redeem) && (
            <Button
              styleName="confirmation md-gutter-top"
              onPress={() => openInModal(ext('VerificationScreen'), { reward, redeem })}
            >
              <Text>{text(redeem ? 'punchCardRedeemButton' : 'punchCardStampButton')}</Text>
            </Button>
          )}
        </Tile>
        {!!description && <SimpleHtml body={description} />}
        <View styleName="lg-gutter-top" />
      </ScrollView>
    </Screen>
  );
}

/** One reward, with a button to collect a stamp or, once there are enough points, to redeem it. */
export const RewardDetailsScreen = connectStyle(ext('RewardDetailsScreen'))(
  PlainRewardDetailsScreen,
);
