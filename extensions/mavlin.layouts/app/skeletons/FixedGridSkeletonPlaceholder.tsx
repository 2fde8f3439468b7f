import { connectStyle, type Style } from '@mavlin/theme';
import { GridRow, ShimmerPlaceholder, View } from '@mavlin/ui';
import { ext } from '../ext';

type ItemStyle = {
  card?: Style;
  image?: Style;
  shortLine?: Style;
  longLine?: Style;
  dateStampLine?: Style;
};

function PlainFixedGridSkeletonItem({ style }: { style: ItemStyle }) {
  return (
    <View style={style.card}>
      <ShimmerPlaceholder style={style.image} />
      <View styleName="content">
        <ShimmerPlaceholder style={style.shortLine} />
        <ShimmerPlaceholder style={style.longLine} />
        <ShimmerPlaceholder style={style.shortLine} />
        <ShimmerPlaceholder style={style.dateStampLine} />
      </View>
    </View>
  );
}

const FixedGridSkeletonItem = connectStyle(ext('FixedGridSkeletonItem'))(
  PlainFixedGridSkeletonItem,
);

function PlainFixedGridSkeletonPlaceholder({
  hasFeaturedItem = false,
  style,
}: {
  hasFeaturedItem?: boolean;
  style: ItemStyle & { featuredItem?: Style };
}) {
  return (
    <View styleName="flexible vertical">
      {hasFeaturedItem && <ShimmerPlaceholder style={style.featuredItem} />}
      {[0, 1].map((line) => (
        <GridRow key={line} columns={2}>
          <FixedGridSkeletonItem style={style} />
          <FixedGridSkeletonItem style={style} />
        </GridRow>
      ))}
    </View>
  );
}

export const FixedGridSkeletonPlaceholder = connectStyle(ext('FixedGridSkeletonPlaceholder'))(
  PlainFixedGridSkeletonPlaceholder,
);
