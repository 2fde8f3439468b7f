import { connectStyle } from '@mavlin/theme';
import { ShimmerPlaceholder, View } from '@mavlin/ui';
import { ext } from '../ext';
import type { SkeletonProps } from './parts';

const LINES = ['titleLine', 'longLine', 'shortLine', 'longLine', 'shortLine'];

function PlainDetailsSkeletonPlaceholder({ style }: SkeletonProps) {
  return (
    <View styleName="flexible vertical">
      <ShimmerPlaceholder style={style?.['image']} />
      <View style={style?.['contentContainer']}>
        {LINES.map((name, place) => (
          <ShimmerPlaceholder key={place} style={style?.[name]} />
        ))}
      </View>
    </View>
  );
}

export const DetailsSkeletonPlaceholder = connectStyle(ext('DetailsSkeletonPlaceholder'))(
  PlainDetailsSkeletonPlaceholder,
);
