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

/** How far the points lead toward a reward, as a line. */
export const RewardProgressBar = connectStyle(ext('RewardProgressBar'))(PlainRewardProgressBar);
