import { connectStyle, type Style } from '@mavlin/theme';
import { Divider, Row, ShimmerPlaceholder, View } from '@mavlin/ui';
import { ext } from '../ext';

type ItemStyle = {
  image?: Style;
  shortLine?: Style;
  longLine?: Style;
  dateStampLine?: Style;
};

function PlainCompactListSkeletonItem({ style }: { style: ItemStyle }) {
  return (
    <View>
      <Row>
        <ShimmerPlaceholder style={style.image} />
        <View styleName="vertical space-between">
          <ShimmerPlaceholder style={style.shortLine} />
          <ShimmerPlaceholder style={style.longLine} />
          <ShimmerPlaceholder style={style.dateStampLine} />
        </View>
      </Row>
      <Divider styleName="line" />
    </View>
  );
}

const CompactListSkeletonItem = connectStyle(ext('CompactListSkeletonItem'))(
  PlainCompactListSkeletonItem,
);

function PlainCompactListSkeletonPlaceholder({
  hasFeaturedItem = false,
  style,
}: {
  hasFeaturedItem?: boolean;
  style: ItemStyle & { featuredItem?: Style };
}) {
  return (
    <View styleName="flexible vertical">
      {hasFeaturedItem && <ShimmerPlaceholder style={style.featuredItem} />}
      <View styleName="paper">
        {[0, 1, 2].map((index) => (
          <CompactListSkeletonItem key={index} style={style} />
        ))}
      </View>
    </View>
  );
}

export const CompactListSkeletonPlaceholder = connectStyle(ext('CompactListSkeletonPlaceholder'))(
  PlainCompactListSkeletonPlaceholder,
);
