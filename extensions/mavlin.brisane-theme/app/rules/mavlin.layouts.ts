import {
  createScopedResolver,
  defineRules,
  dimensionRelativeToIphone,
  getSizeRelativeToReference,
  resolveFontWeight,
  responsiveHeight,
  responsiveWidth,
  type Style,
} from '@mavlin/theme';

const resolve = createScopedResolver('mavlin.layouts');

const cardShadow = {
  shadowColor: 'rgba(0, 0, 0, 0.12)',
  shadowOffset: { width: 1, height: 2 },
  shadowOpacity: 1,
  shadowRadius: 2,
  overflow: 'visible',
};

const EDGE = 'rgba(68,79,108,0.2)';

export function rules(): Style {
  const { width, height } = resolve<{ width: number; height: number }>('sizes.window') ?? {
    width: 375,
    height: 812,
  };
  const across = (value: number) => getSizeRelativeToReference(value, 375, width);
  const down = (value: number) => getSizeRelativeToReference(value, 812, height);
  const gutter = (size: string) => resolve<number>(`${size}Gutter`) ?? 0;
  const small = gutter('small');
  const medium = gutter('medium');
  const large = gutter('large');

  const title = { fontWeight: resolveFontWeight('bold'), fontSize: 16, lineHeight: 24 };
  const textBlock = {
    justifyContent: 'center',
    paddingHorizontal: responsiveWidth(10),
    paddingVertical: responsiveHeight(5),
    backgroundColor: resolve('grid122ItemBackgroundColor'),
    borderTopWidth: 1,
    borderTopColor: EDGE,
  };
  const fullWidth = width - across(16);
  const halfWidth = width / 2 - across(14);

  // Skeletons have the size of the content, so that the layout doesn't jump when it is loaded.
  const line = (wide: number) => ({ height: 15, width: wide, marginBottom: small });
  const stamp = { height: 10, width: 100, marginTop: 4 };
  const featuredItem = {
    alignSelf: 'center',
    width: width - 2 * small,
    height: dimensionRelativeToIphone(345),
    marginVertical: small,
  };

  return defineRules({
    'mavlin.layouts.Grid122Layout': {
      list: { paddingHorizontal: across(8), paddingTop: across(8) },
    },
    'mavlin.layouts.FullGridRowItemView': {
      container: { ...cardShadow, borderWidth: 0, marginBottom: down(8), width: fullWidth },
      imageContainer: { width: fullWidth, height: (fullWidth * 2) / 3 },
      textContainer: { ...textBlock, minHeight: dimensionRelativeToIphone(92) },
      title,
    },
    'mavlin.layouts.FeaturedGridRowItemView': {
      container: { ...cardShadow, borderWidth: 0, marginBottom: down(8) },
      // Over this picture there is only a button at the top, so it isn't darkened.
      imageContainer: {
        width: fullWidth,
        height: fullWidth,
        'mavlin.ui.Tile': {
          veil: { colors: ['rgba(0, 0, 0, 0.3)', 'rgba(0, 0, 0, 0)'], locations: [0, 0.3] },
        },
      },
      textContainer: { ...textBlock, minHeight: down(110) },
      title,
    },
    'mavlin.layouts.HalfGridRowItemView': {
      container: {
        ...cardShadow,
        borderWidth: 1,
        borderColor: EDGE,
        borderTopLeftRadius: 4,
        borderTopRightRadius: 4,
        marginBottom: across(8),
      },
      imageContainer: { height: down(110), width: halfWidth },
      textContainer: { ...textBlock, flexGrow: 1, minHeight: down(110), width: halfWidth },
      title,
      image: { borderTopLeftRadius: 4, borderTopRightRadius: 4 },
    },
    'mavlin.layouts.CompactListItem': { imageContainer: { borderRadius: 4 } },
    'mavlin.layouts.LargeListItem': { row: { width: '100%' } },

    'mavlin.layouts.CompactListSkeletonPlaceholder': {
      featuredItem,
      image: {
        width: dimensionRelativeToIphone(67),
        height: dimensionRelativeToIphone(67),
        borderRadius: 4,
        marginRight: medium,
      },
      shortLine: line(width / 2),
      longLine: line(width / 2 + 30),
      dateStampLine: stamp,
      // Cards with a picture to their edges, the title above and the time below.
      '.medium-list': {
        'mavlin.ui.Row': {
          alignItems: 'stretch',
          marginHorizontal: small,
          marginTop: small,
          paddingHorizontal: 0,
          paddingVertical: 0,
          borderRadius: 6,
          borderWidth: 1,
          borderColor: resolve('lineColor'),
          overflow: 'hidden',
        },
        'mavlin.ui.View': {
          '.paper': { backgroundColor: 'transparent' },
          '.space-between': { justifyContent: 'flex-start', paddingVertical: 12 },
        },
        'mavlin.ui.Divider': { '.line': { height: 0 } },
        image: {
          width: dimensionRelativeToIphone(120),
          height: dimensionRelativeToIphone(160),
          borderRadius: 0,
        },
        longLine: { width: width / 2 },
        dateStampLine: { marginTop: 'auto' },
      },
    },
    'mavlin.layouts.DetailsSkeletonPlaceholder': {
      image: { height: 300, width: '100%' },
      contentContainer: { flexDirection: 'column', alignItems: 'center' },
      titleLine: { height: 30, width: 200, marginTop: large, marginBottom: medium },
      shortLine: { height: 15, marginTop: small, width: width - gutter('extraLarge') },
      longLine: { height: 15, marginTop: small, width: width - large },
    },
    'mavlin.layouts.FixedGridSkeletonPlaceholder': {
      card: {
        borderWidth: 1,
        borderColor: 'rgba(102, 102, 102, 0.1)',
        borderRadius: 6,
        overflow: 'hidden',
        height: 200,
        backgroundColor: resolve('paperColor'),
      },
      featuredItem,
      image: { height: 88, borderRadius: 0 },
      shortLine: line(80),
      longLine: line(100),
      dateStampLine: { ...stamp, width: 70 },
    },
    'mavlin.layouts.LargeListSkeletonPlaceholder': {
      image: { width, height: dimensionRelativeToIphone(238), borderRadius: 0 },
      shortLine: line(width / 2),
      longLine: line(width / 2 + large),
      dateStampLine: stamp,
    },
    'mavlin.layouts.TileListSkeletonPlaceholder': {
      itemContainer: { height: dimensionRelativeToIphone(200), borderRadius: 0, marginBottom: 1 },
    },
  });
}
