import type { ReactNode } from 'react';
import { connectStyle } from '@mavlin/theme';
import { Caption, Divider, Icon, Image, Row, Subtitle, TouchableOpacity, View } from '@mavlin/ui';
import { imageSource } from 'mavlin.layouts';
import { ext } from '../ext';
import { text } from '../services/text';
import type { LoyaltyReward } from '../state';
import { PlaceRewardIcon } from './PlaceRewardIcon';
import { RewardProgressBar } from './RewardProgressBar';

export interface PlaceRewardProps { reward: LoyaltyReward; points: number; onPress: (reward: LoyaltyReward) => void }

const RewardRow = ({ reward, price, children }: { reward: LoyaltyReward; price: string; children: ReactNode }) => (
  <Row>
    <Image styleName="small rounded-corners placeholder" source={imageSource(reward.image?.url)} />
    <View styleName="vertical flexible">
      <Subtitle numberOfLines={2}>{reward.title}</Subtitle>
      <Caption>{price}</Caption>
    </View>
    {children}
  </Row>
);

/** A reward of a place, with a line that says how near it is. */
export const PlaceRewardListView = connectStyle(ext('PlaceRewardListView'))(({ reward, points, onPress }: PlaceRewardProps) => (
  <TouchableOpacity onPress={() => { onPress(reward); }}>
    <RewardRow reward={reward} price={text('pointsRequiredStores', { count: reward.pointsRequired ?? 0 })}>
      <Icon name="right-arrow" styleName="disclosure" />
    </RewardRow>
    <Row styleName="small"><RewardProgressBar points={points} pointsRequired={reward.pointsRequired} /></Row>
    <Divider styleName="line" />
  </TouchableOpacity>
));

/** The same below the gauge, which says how near it is. */
export const PlacePointsRewardListView = connectStyle(ext('PlacePointsRewardListView'))(({ reward, points, onPress }: PlaceRewardProps) => (
  <TouchableOpacity onPress={() => { onPress(reward); }}>
    <RewardRow reward={reward} price={text('pointsRequiredRewards', { count: reward.pointsRequired ?? 0 })}>
      <PlaceRewardIcon pointsReached={(reward.pointsRequired ?? 0) <= points} />
    </RewardRow>
    <Divider styleName="line" />
  </TouchableOpacity>
));
