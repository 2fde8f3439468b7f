import { connectStyle, type Style, type StyleInput } from '@mavlin/theme';
import { Icon, View } from '@mavlin/ui';
import { ext } from '../ext';

interface Props {
  pointsReached: boolean;
  position?: StyleInput;
  style: { reward?: Style; rewardReached?: Style };
}

function PlainPlaceRewardIcon({ pointsReached, position, style }: Props) {
  return (
    <View style={[style.reward, pointsReached && style.rewardReached, position]}>
      <Icon name="gift" />
    </View>
  );
}

/** A gift in a circle, filled once the points are enough for it. */
export const PlaceRewardIcon = connectStyle(ext('PlaceRewardIcon'))(PlainPlaceRewardIcon);
