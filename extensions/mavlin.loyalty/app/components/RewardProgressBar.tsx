import { connectStyle, type Style } from '@mavlin/theme';
import { View } from '@mavlin/ui';
import { ext } from '../ext';
import { getShare } from '../services/gauge';

interface Props {
  points: number;
  pointsRequired?: number | null;
  style: { container?: Style; earnedPoints?: Style };
}

function PlainRewardProgressBar({ points, pointsRequired, style }: Props) {
  const share = getShare(points, pointsRequired);
  return (
    <View styleName="horizontal flexible" style={style.container}>
      <View style={[style.earnedPoints, { flex: share }]} />
      <View style={{ flex: 1 - share }} />
    </View>
  );
}

/** A bar that shows how much of a reward's price the points cover. */
export const RewardProgressBar = connectStyle(ext('RewardProgressBar'))(PlainRewardProgressBar);
