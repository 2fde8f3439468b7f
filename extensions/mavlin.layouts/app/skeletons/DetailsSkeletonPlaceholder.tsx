import { connectStyle, type Style } from '@mavlin/theme';
import { ShimmerPlaceholder, View } from '@mavlin/ui';
import { ext } from '../ext';

interface Props {
  style: {
    image?: Style;
    contentContainer?: Style;
    titleLine?: Style;
    longLine?: Style;
    shortLine?: Style;
  };
}

function PlainDetailsSkeletonPlaceholder({ style }: Props) {
  return (
    <View styleName="flexible vertical">
      <ShimmerPlaceholder style={style.image} />
      <View style={style.contentContainer}>
        <ShimmerPlaceholder style={style.titleLine} />
        <ShimmerPlaceholder style={style.longLine} />
        <ShimmerPlaceholder style={style.shortLine} />
        <ShimmerPlaceholder style={style.longLine} />
        <ShimmerPlaceholder style={style.shortLine} />
      </View>
    </View>
  );
}

export const DetailsSkeletonPlaceholder = connectStyle(ext('DetailsSkeletonPlaceholder'))(
  PlainDetailsSkeletonPlaceholder,
);
