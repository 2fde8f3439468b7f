import { connectStyle } from '@mavlin/theme';
import { ShimmerPlaceholder, View } from '@mavlin/ui';
import { ext } from '../ext';
import type { FeaturedSkeletonProps, SkeletonProps } from './parts';

const FixedGridSkeletonItem = connectStyle(ext('FixedGridSkeletonItem'))(({ style }: SkeletonProps) => (
  <View style={style?.['card']}>
    <ShimmerPlaceholder style={style?.['image']} />
    <View styleName="content md-gutter">
      <ShimmerPlaceholder style={style?.['shortLine']} />
      <ShimmerPlaceholder style={style?.['longLine']} />
      <ShimmerPlaceholder style={style?.['shortLine']} />
      <ShimmerPlaceholder style={style?.['dateStampLine']} />
    </View>
  </View>
));

export const FixedGridSkeletonPlaceholder = connectStyle(ext('FixedGridSkeletonPlaceholder'))(({ hasFeaturedItem = false, style }: FeaturedSkeletonProps) => (
  <View styleName="flexible vertical">
    {hasFeaturedItem && <ShimmerPlaceholder style={style?.['featuredItem']} />}
    <View styleName="paper sm-gutter-top">
      {[0, 1].map((line) => (
        <View key={line} styleName="horizontal space-evenly sm-gutter-bottom">
          <FixedGridSkeletonItem style={style} />
          <FixedGridSkeletonItem style={style} />
        </View>
      ))}
    </View>
  </View>
));
