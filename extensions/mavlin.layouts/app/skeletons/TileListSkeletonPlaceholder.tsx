import { connectStyle } from '@mavlin/theme';
import { ShimmerPlaceholder, View } from '@mavlin/ui';
import { ext } from '../ext';
import type { SkeletonProps } from './parts';

function PlainTileListSkeletonPlaceholder({ style }: SkeletonProps) {
  return (
    <View styleName="flexible vertical">
      {[0, 1, 2].map((place) => (
        <ShimmerPlaceholder key={place} style={style?.['itemContainer']} />
      ))}
    </View>
  );
}

export const TileListSkeletonPlaceholder = connectStyle(ext('TileListSkeletonPlaceholder'))(
  PlainTileListSkeletonPlaceholder,
);
