import { connectStyle } from '@mavlin/theme';
import { Row, ShimmerPlaceholder, View } from '@mavlin/ui';
import { ext } from '../ext';
import type { SkeletonProps } from './parts';

const LargeListSkeletonItem = connectStyle(ext('LargeListSkeletonItem'))(
  ({ style }: SkeletonProps) => (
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
  ),
);

export const LargeListSkeletonPlaceholder = connectStyle(ext('LargeListSkeletonPlaceholder'))(
  ({ style }: SkeletonProps) => (
    <View styleName="flexible vertical">
      <LargeListSkeletonItem style={style} />
      <LargeListSkeletonItem style={style} />
    </View>
  ),
);
