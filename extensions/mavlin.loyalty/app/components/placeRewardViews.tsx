import { connectStyle } from '@mavlin/theme';
import { Divider, Icon, Row, TouchableOpacity } from '@mavlin/ui';
import { ext } from '../ext';
import { isReached } from '../services/gauge';
import type { LoyaltyReward } from '../state';
import { text } from '../texts';
import { PlaceRewardIcon } from './PlaceRewardIcon';
import { RewardProgressBar } from './RewardProgressBar';
import { RewardRow } from './RewardRow';

export interface PlaceRewardProps {
  reward: LoyaltyReward;
  points: number;
  onPress: (reward: LoyaltyReward) => void;
}

function PlainPlaceRewardListView({ reward, points, onPress }: PlaceRewardProps) {
  return (
    <TouchableOpacity onPress={() => onPress(reward)}>
      <RewardRow
        reward={reward}
        price={text('pointsRequiredStores', { count: reward.pointsRequired ?? 0 })}
      >
        <Icon name="right-arrow" styleName="disclosure" />
      </RewardRow>
      <Row styleName="small">
        <RewardProgressBar points={points} pointsRequired={reward.pointsRequired} />
      </Row>
      <Divider styleName="line" />
    </TouchableOpacity>
  );
}

/** A row with a reward of a place, and a progress bar. */
export const PlaceRewardListView = connectStyle(ext('PlaceRewardListView'))(
  PlainPlaceRewardListView,
);

function PlainPlacePointsRewardListView({ reward, points, onPress }: PlaceRewardProps) {
  return (
    <TouchableOpacity onPress={() => onPress(reward)}>
      <RewardRow
        reward={reward}
        price={text('pointsRequiredRewards', { count: reward.pointsRequired ?? 0 })}
      >
        <PlaceRewardIcon pointsReached={isReached(points, reward.pointsRequired)} />
      </RewardRow>
      <Divider styleName="line" />
    </TouchableOpacity>
  );
}

/** The same without a progress bar, for below the gauge. */
export const PlacePointsRewardListView = connectStyle(ext('PlacePointsRewardListView'))(
  PlainPlacePointsRewardListView,
);
