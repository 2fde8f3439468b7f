import { connectStyle } from '@mavlin/theme';
import { ShimmerPlaceholder, View } from '@mavlin/ui';
import { ext } from '../ext';
import type { SkeletonProps } from './parts';

const LargeListSkeletonItem = connectStyle(ext('LargeListSkeletonItem'))(({ style }: SkeletonProps) => (
  <View styleName="paper md-gutter-bottom">
    <ShimmerPlaceholder style={style?.['image']} />
    <View styleName="vertical space-between md-gutter">
      <ShimmerPlaceholder style={style?.['shortLine']} />
      <ShimmerPlaceholder style={style?.['longLine']} />
      <ShimmerPlaceholder style={style?.['dateStampLine']} />
    </View>
  </View>
));

export const LargeListSkeletonPlaceholder = connectStyle(ext('LargeListSkeletonPlaceholder'))(({ style }: SkeletonProps) => (
  <View styleName="flexible vertical">
    <LargeListSkeletonItem style={style} />
    <LargeListSkeletonItem style={style} />
  </View>
));
