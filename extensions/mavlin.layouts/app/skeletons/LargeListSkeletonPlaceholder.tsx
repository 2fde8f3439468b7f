import { connectStyle, type Style } from '@mavlin/theme';
import { Row, ShimmerPlaceholder, View } from '@mavlin/ui';
import { ext } from '../ext';

type ItemStyle = {
  image?: Style;
  shortLine?: Style;
  longLine?: Style;
  dateStampLine?: Style;
};

function PlainLargeListSkeletonItem({ style }: { style: ItemStyle }) {
  return (
    <View styleName="md-gutter-bottom">
      <ShimmerPlaceholder style={style.image} />
      <Row>
        <View styleName="vertical space-between">
          <ShimmerPlaceholder style={style.shortLine} />
          <ShimmerPlaceholder style={style.longLine} />
          <ShimmerPlaceholder style={style.dateStampLine} />
        </View>
      </Row>
    </View>
  );
}

const LargeListSkeletonItem = connectStyle(ext('LargeListSkeletonItem'))(
  PlainLargeListSkeletonItem,
);

function PlainLargeListSkeletonPlaceholder({ style }: { style: ItemStyle }) {
  return (
    <View styleName="flexible vertical">
      <LargeListSkeletonItem style={style} />
      <LargeListSkeletonItem style={style} />
    </View>
  );
}

export const LargeListSkeletonPlaceholder = connectStyle(ext('LargeListSkeletonPlaceholder'))(
  PlainLargeListSkeletonPlaceholder,
);
