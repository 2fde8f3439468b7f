import type { ReactNode } from 'react';
import { Caption, Image, Row, Subtitle, View } from '@mavlin/ui';
import { imageSource } from 'mavlin.layouts';
import type { LoyaltyReward } from '../state';

/** A row with a reward and its price. The children stand at its end. */
export const RewardRow = ({
  reward,
  price,
  children,
}: {
  reward: LoyaltyReward;
  price: string;
  children?: ReactNode;
}) => (
  <Row>
    <Image styleName="small rounded-corners placeholder" source={imageSource(reward.image?.url)} />
    <View styleName="vertical flexible">
      <Subtitle numberOfLines={2}>{reward.title}</Subtitle>
      <Caption>{price}</Caption>
    </View>
    {children}
  </Row>
);
