import { connectStyle } from '@mavlin/theme';
import { Row, ShimmerPlaceholder, View } from '@mavlin/ui';
import { ext } from '../ext';
import type { SkeletonProps } from './parts';

function PlainLargeListSkeletonItem({ style }: SkeletonProps) {
  return (
    <View styleName="md-gutter-bottom">
      <ShimmerPlaceholder style={style?.['image']} />
      <Row>
        <View styleName="vertical space-between">
          <ShimmerPlaceholder style={style?.['shortLine']} />
          <ShimmerPlaceholder style={style?.['longLine']} />
          <ShimmerPlaceholder style={style?.['dateStampLine']} />
        </View>
      </Row>
    </View>
  );
}

const LargeListSkeletonItem = connectStyle(ext('LargeListSkeletonItem'))(
  PlainLargeListSkeletonItem,
);

function PlainLargeListSkeletonPlaceholder({ style }: SkeletonProps) {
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
