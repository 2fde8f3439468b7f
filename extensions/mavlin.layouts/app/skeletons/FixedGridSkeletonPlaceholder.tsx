import { connectStyle } from '@mavlin/theme';
import { GridRow, ShimmerPlaceholder, View } from '@mavlin/ui';
import { ext } from '../ext';
import type { FeaturedSkeletonProps, SkeletonProps } from './parts';

function PlainFixedGridSkeletonItem({ style }: SkeletonProps) {
  return (
    <View style={style?.['card']}>
      <ShimmerPlaceholder style={style?.['image']} />
      <View styleName="content">
        <ShimmerPlaceholder style={style?.['shortLine']} />
        <ShimmerPlaceholder style={style?.['longLine']} />
        <ShimmerPlaceholder style={style?.['shortLine']} />
        <ShimmerPlaceholder style={style?.['dateStampLine']} />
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
}: FeaturedSkeletonProps) {
  return (
    <View styleName="flexible vertical">
      {hasFeaturedItem && <ShimmerPlaceholder style={style?.['featuredItem']} />}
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
