import { connectStyle } from '@mavlin/theme';
import { GridRow, ShimmerPlaceholder, View } from '@mavlin/ui';
import { ext } from '../ext';
import type { FeaturedSkeletonProps, SkeletonProps } from './parts';

const FixedGridSkeletonItem = connectStyle(ext('FixedGridSkeletonItem'))(
  ({ style }: SkeletonProps) => (
    <View style={style?.['card']}>
      <ShimmerPlaceholder style={style?.['image']} />
      <View styleName="content">
        <ShimmerPlaceholder style={style?.['shortLine']} />
        <ShimmerPlaceholder style={style?.['longLine']} />
        <ShimmerPlaceholder style={style?.['shortLine']} />
        <ShimmerPlaceholder style={style?.['dateStampLine']} />
      </View>
    </View>
  ),
);

export const FixedGridSkeletonPlaceholder = connectStyle(ext('FixedGridSkeletonPlaceholder'))(
  ({ hasFeaturedItem = false, style }: FeaturedSkeletonProps) => (
    <View styleName="flexible vertical">
      {hasFeaturedItem && <ShimmerPlaceholder style={style?.['featuredItem']} />}
      {[0, 1].map((line) => (
        <GridRow key={line} columns={2}>
          <FixedGridSkeletonItem style={style} />
          <FixedGridSkeletonItem style={style} />
        </GridRow>
      ))}
    </View>
  ),
);
