import type { AppState } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import { Caption, Divider, ImageBackground, Tile, Title, TouchableOpacity } from '@mavlin/ui';
import { imageSource } from 'mavlin.layouts';
import { useSelector } from 'react-redux';
import { ext } from '../ext';
import { getPoints, type LoyaltyReward } from '../state';
import { text } from '../texts';
import { RewardProgressBar } from './RewardProgressBar';
import { RewardRow } from './RewardRow';
import { Stamps } from './Stamps';

export interface RewardViewProps {
  reward: LoyaltyReward;
  /** Shows the points of this place instead of those of the whole programme. */
  placeId?: string;
  onPress: (reward: LoyaltyReward) => void;
}

const formatPointsRequired = ({ pointsRequired }: LoyaltyReward): string =>
  text('pointsRequiredRewards', { count: pointsRequired ?? 0 });

function PlainRewardListView({ reward, onPress }: RewardViewProps) {
  return (
    <TouchableOpacity onPress={() => onPress(reward)}>
      <RewardRow reward={reward} price={formatPointsRequired(reward)} />
      <Divider styleName="line" />
    </TouchableOpacity>
  );
}

export const RewardListView = connectStyle(ext('RewardListView'))(PlainRewardListView);

function PlainRewardMediumListView({ reward, placeId, onPress }: RewardViewProps) {
  const points = useSelector((state: AppState) => getPoints(state, placeId) ?? 0);
  return (
    <TouchableOpacity onPress={() => onPress(reward)}>
      <ImageBackground
        styleName="large-banner placeholder"
        source={imageSource(reward.image?.url)}
      />
      <RewardProgressBar styleName="short" points={points} pointsRequired={reward.pointsRequired} />
      <Tile styleName="md-gutter">
        <Title>{reward.title}</Title>
        <Caption>{formatPointsRequired(reward)}</Caption>
      </Tile>
    </TouchableOpacity>
  );
}

/** A reward as a wide picture, with a progress bar. */
export const RewardMediumListView = connectStyle(ext('RewardMediumListView'))(
  PlainRewardMediumListView,
);

function PlainPunchCardView({ reward, onPress }: RewardViewProps) {
  return (
    <TouchableOpacity onPress={() => onPress(reward)}>
      <ImageBackground styleName="large-banner placeholder" source={imageSource(reward.image?.url)}>
        <Tile styleName="text-centric">
          <Title styleName="md-gutter-bottom">{reward.title?.toUpperCase()}</Title>
          <Stamps reward={reward} />
        </Tile>
      </ImageBackground>
      <Divider styleName="line" />
    </TouchableOpacity>
  );
}

/** A punch card: a picture with its stamps on it. */
export const PunchCardView = connectStyle(ext('PunchCardView'))(PlainPunchCardView);
