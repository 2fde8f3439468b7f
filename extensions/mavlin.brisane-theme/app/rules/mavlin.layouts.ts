import {
  createScopedResolver, dimensionRelativeToIphone, getSizeRelativeToReference, resolveFontWeight, responsiveHeight, responsiveWidth, type Style,
} from '@mavlin/theme';

const resolve = createScopedResolver('mavlin.layouts');

const cardShadow = { shadowColor: 'rgba(0, 0, 0, 0.12)', shadowOffset: { width: 1, height: 2 }, shadowOpacity: 1, shadowRadius: 2, overflow: 'visible' };
const EDGE = 'rgba(68,79,108,0.2)';

export function rules(): Style {
  const { width, height } = resolve<{ width: number; height: number }>('sizes.window') ?? { width: 375, height: 812 };
  const across = (value: number) => getSizeRelativeToReference(value, 375, width);
  const down = (value: number) => getSizeRelativeToReference(value, 812, height);
  const gutter = (size: string) => resolve<number>(`${size}Gutter`) ?? 0;
  const small = gutter('small'), medium = gutter('medium'), large = gutter('large');

  const title = { fontWeight: resolveFontWeight('bold') };
  const textBlock = {
    paddingHorizontal: responsiveWidth(10), paddingVertical: responsiveHeight(5),
    backgroundColor: resolve('grid122ItemBackgroundColor'), borderTopWidth: 1, borderTopColor: EDGE,
  };
  const fullWidth = width - across(16), halfWidth = width / 2 - across(14);
  const line = (wide: number, marginBottom: number, high = 15) => ({ height: high, width: wide, marginBottom });
  const stamp = { height: 10, width: 100, marginVertical: small };
  const featuredItem = { width: dimensionRelativeToIphone(365), height: dimensionRelativeToIphone(345) };

  return {
    'mavlin.layouts.Grid122Layout': { list: { paddingHorizontal: across(8) } },
    'mavlin.layouts.FullGridRowItemView': {
      container: { ...cardShadow, borderWidth: 0, marginBottom: down(8), width: fullWidth },
      imageContainer: { width: fullWidth, height: (fullWidth * 2) / 3 },
      textContainer: { ...textBlock, height: dimensionRelativeToIphone(92) },
      title,
    },
    'mavlin.layouts.FeaturedGridRowItemView': {
      container: { ...cardShadow, borderWidth: 0, marginBottom: down(8) },
      // Only a button lies over this picture, at its top.
      imageContainer: { width: fullWidth, height: fullWidth, 'mavlin.ui.Tile': { veil: { colors: ['rgba(0, 0, 0, 0.3)', 'rgba(0, 0, 0, 0)'], locations: [0, 0.3] } } },
      textContainer: { ...textBlock, height: down(110) },
      title,
    },
    'mavlin.layouts.HalfGridRowItemView': {
      container: { ...cardShadow, borderWidth: 1, borderColor: EDGE, borderTopLeftRadius: 4, borderTopRightRadius: 4, marginBottom: across(8) },
      imageContainer: { height: down(110), width: halfWidth },
      textContainer: { ...textBlock, height: down(110), width: halfWidth },
      title,
      image: { borderTopLeftRadius: 4, borderTopRightRadius: 4 },
    },
    'mavlin.layouts.LargeListItem': { row: { width: '100%' } },

    'mavlin.layouts.CompactListSkeletonPlaceholder': {
      featuredItem: { ...featuredItem, alignSelf: 'center', paddingVertical: small },
      image: { width: 67, height: 67, borderRadius: 2, marginRight: medium },
      shortLine: line(width / 2, small),
      longLine: line(width / 2 + 30, medium),
      dateStampLine: stamp,
    },
    'mavlin.layouts.DetailsSkeletonPlaceholder': {
      image: { height: 300, width: '100%' },
      contentContainer: { flexDirection: 'column', alignItems: 'center' },
      titleLine: { height: 30, width: 200, marginTop: large, marginBottom: medium },
      shortLine: { height: 15, marginTop: small, width: width - gutter('extraLarge') },
      longLine: { height: 15, marginTop: small, width: width - large },
    },
    'mavlin.layouts.FixedGridSkeletonPlaceholder': {
      card: { borderWidth: 1, borderColor: 'rgba(102, 102, 102, 0.1)', overflow: 'hidden', height: 200, width: '48%' },
      featuredItem: { ...featuredItem, alignSelf: 'center' },
      image: { height: 88 },
      shortLine: line(80, small),
      longLine: line(100, small),
      dateStampLine: { height: 10, width: 70, marginTop: medium },
    },
    'mavlin.layouts.LargeListSkeletonPlaceholder': {
      image: { width, height: dimensionRelativeToIphone(238) },
      shortLine: line(width / 2, small),
      longLine: line(width / 2 + large, medium),
      dateStampLine: stamp,
    },
    'mavlin.layouts.TileListSkeletonPlaceholder': { itemContainer: { flex: 1, width: '100%', marginBottom: 1 } },
  };
}
