import { connectStyle, type Style } from '@mavlin/theme';
import { ShimmerPlaceholder, View } from '@mavlin/ui';
import { ext } from '../ext';

function PlainTileListSkeletonPlaceholder({ style }: { style: { itemContainer?: Style } }) {
  return (
    <View styleName="flexible vertical">
      {[0, 1, 2].map((index) => (
        <ShimmerPlaceholder key={index} style={style.itemContainer} />
      ))}
    </View>
  );
}

export const TileListSkeletonPlaceholder = connectStyle(ext('TileListSkeletonPlaceholder'))(
  PlainTileListSkeletonPlaceholder,
);
