import type { ComponentType } from 'react';
import { Caption, Divider, Spinner } from '@mavlin/ui';
import { isBusy, isError } from '@mavlin/vorsa-io';
import { FailedView } from 'mavlin.application';
import type { LoyaltyReward } from '../state';
import { text } from '../texts';
import type { PlaceRewardProps } from './placeRewardViews';

interface Props {
  rewards: readonly LoyaltyReward[];
  points: number;
  /** Renders one of them. */
  Reward: ComponentType<PlaceRewardProps>;
  onPress: (reward: LoyaltyReward) => void;
  onRetry: () => void;
}

/** The rewards that a place gives for the points collected there. */
export function PlaceRewards({ rewards, points, Reward, onPress, onRetry }: Props) {
  return (
    <>
      <Divider styleName="section-header">
        <Caption>{text('storeRewardsListTitle')}</Caption>
      </Divider>
      {rewards.length ? (
        rewards.map((reward) => (
          <Reward key={reward.id} reward={reward} points={points} onPress={onPress} />
        ))
      ) : (
        <NoRewards isLoading={isBusy(rewards)} hasFailed={isError(rewards)} onRetry={onRetry} />
      )}
    </>
  );
}

interface NoRewardsProps {
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
}

function NoRewards({ isLoading, hasFailed, onRetry }: NoRewardsProps) {
  if (isLoading) return <Spinner styleName="md-gutter" />;
  if (hasFailed) return <FailedView onRetry={onRetry} />;
  return <Caption styleName="h-center md-gutter">{text('noRewardsForStore')}</Caption>;
}
