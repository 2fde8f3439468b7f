import {
  CompactListSkeletonPlaceholder,
  FixedGridSkeletonPlaceholder,
  LAYOUT_TYPES,
  LargeListSkeletonPlaceholder,
  TileListSkeletonPlaceholder,
} from 'mavlin.layouts';

/** A placeholder for a loading list, in the layout that the list will have. */
export function SkeletonLoading({
  hasFeaturedItem = false,
  listType,
}: {
  hasFeaturedItem?: boolean;
  listType?: string;
}) {
  switch (listType) {
    case LAYOUT_TYPES.FIXED_GRID:
    case LAYOUT_TYPES.GRID_LIST:
      return <FixedGridSkeletonPlaceholder hasFeaturedItem={hasFeaturedItem} />;
    case LAYOUT_TYPES.TILE_LIST:
      return <TileListSkeletonPlaceholder />;
    case LAYOUT_TYPES.LARGE_LIST:
      return <LargeListSkeletonPlaceholder />;
    default:
      return (
        <CompactListSkeletonPlaceholder hasFeaturedItem={hasFeaturedItem} styleName={listType} />
      );
  }
}
