import { connectStyle } from '@mavlin/theme';
import { ShimmerPlaceholder, View } from '@mavlin/ui';
import { ext } from '../ext';
import type { SkeletonProps } from './parts';

export const TileListSkeletonPlaceholder = connectStyle(ext('TileListSkeletonPlaceholder'))(
  ({ style }: SkeletonProps) => (
    <View styleName="flexible vertical">
      {[0, 1, 2].map((place) => (
        <ShimmerPlaceholder key={place} style={style?.['itemContainer']} />
      ))}
    </View>
  ),
);
