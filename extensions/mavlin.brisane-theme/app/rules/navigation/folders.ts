import {
  calculateLineHeight,
  changeColorAlpha,
  defineRules,
  type ScopedResolver,
  type Style,
} from '@mavlin/theme';

const lettering = (fontSize: number) => ({
  fontSize,
  lineHeight: calculateLineHeight(fontSize),
});

const sizes = (small: number, medium: number, large: number) => ({
  'small-text': lettering(small),
  'medium-text': lettering(medium),
  'large-text': lettering(large),
});

/** The gap between the captions of two icons. */
const GAP = 8;
const CENTERED = { alignItems: 'center', justifyContent: 'center' };

/** The rules for the folder layouts: icon grid, list, tiles and cards. */
export function folderRules(resolve: ScopedResolver): Style {
  const small = resolve<number>('smallGutter') ?? 8;
  const medium = resolve<number>('mediumGutter') ?? 16;
  const across = resolve<number>('gridItemHorizontalGutter') ?? 16;
  const down = resolve<number>('gridItemVerticalGutter') ?? 20;
  const background = resolve('subNavItemBackground');
  const color = resolve('subNavItemColor');
  const iconSize = (size: number) => ({ icon: { width: size, height: size } });
  // The distance between icons, which are 72 points wide. The captions fill it except for a gap.
  const apart = (distance: number) => ({ width: 72 + distance - GAP, marginLeft: GAP });
  const underIcon = (
    marginTop: number,
    paddingTop: number,
    paddingBottom: number,
    fontSize: number,
  ) => ({
    text: { height: 'auto', marginTop, paddingTop, paddingBottom, ...lettering(fontSize) },
  });

  // Has its own background, so that it can be read on a dark picture.
  const nameOnPicture = {
    paddingHorizontal: small,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: changeColorAlpha(background, 0.8),
  };

  return defineRules({
    subNavigation: {
      item: { backgroundColor: background },
      icon: { width: 36, height: 36, tintColor: color },
      text: { color },
      '.small-icon': iconSize(24),
      '.medium-icon': iconSize(36),
      '.large-icon': iconSize(48),
      '.extraLarge-icon': iconSize(60),
      '.xxl-icon': iconSize(70),
      '.xxxl-icon': iconSize(80),
      '.xxxxl-icon': iconSize(90),
      page: { INCLUDE: ['alignmentVariants'] },
      scrollView: { alignSelf: 'stretch' },
      scrollViewContentContainer: { flexGrow: 1 },
      backgroundWrapper: { flex: 1, alignSelf: 'stretch' },
    },
    'mavlin.navigation.IconGrid': {
      INCLUDE: ['subNavigation'],
      // One background for the whole grid: with separate ones, an incomplete row would look as if
      // buttons were missing.
      ground: { backgroundColor: background },
      page: { paddingTop: down, paddingHorizontal: 1 },
      row: {
        flexDirection: 'row',
        paddingRight: GAP,
        '.right-alignment': { justifyContent: 'flex-end' },
      },
      item: {
        ...apart(across),
        flexDirection: 'column',
        alignItems: 'center',
        backgroundColor: 'transparent',
      },
      iconContainer: { width: 64, height: 64, ...CENTERED },
      text: { flex: -1, marginBottom: 12, textAlign: 'center', ...lettering(15) },
      ...sizes(11, 15, 20),
      'mavlin.ui.PageIndicators': {
        indicatorContainer: {
          'mavlin.ui.View': {
            backgroundColor: changeColorAlpha(color, 0.2),
            '.selected': { backgroundColor: color },
          },
        },
      },
      '.text-hidden': { item: { marginBottom: 44 } },
      '.comfortable': {
        page: { paddingTop: 48 },
        '.2-rows': { item: { marginBottom: 24 } },
        '.3-rows': { item: { marginBottom: 24 } },
        '.4-rows': { item: { marginBottom: 24 } },
        '.5-rows': { item: { marginBottom: 12 } },
        '.6-rows': { page: { paddingTop: down } },
        '.2-columns': { item: apart(48) },
        '.3-columns': { item: apart(48) },
        '.4-columns': { page: { paddingTop: down } },
      },
      '.extraLarge-icon': underIcon(6, 4, 4, 11),
      '.xxl-icon': underIcon(8, 6, 6, 12),
      '.xxxl-icon': underIcon(12, 8, 8, 13),
      '.xxxxl-icon': underIcon(16, 8, 10, 14),
    },
    'mavlin.navigation.List': {
      INCLUDE: ['subNavigation'],
      // The border of the first row covers that of the header.
      page: { flex: 1, marginTop: -1 },
      item: {
        flexDirection: 'row',
        alignItems: 'center',
        height: 65,
        borderTopWidth: 1,
        borderColor: resolve('subNavListBorderColor'),
      },
      iconAndTextContainer: {
        flexDirection: 'row',
        alignItems: 'center',
        flex: 1,
        paddingLeft: medium,
      },
      text: { marginLeft: medium },
      chevronContainer: { width: 24, height: 24, ...CENTERED, marginRight: 7 },
      chevron: { color: changeColorAlpha(color, 0.5) },
      ...sizes(15, 25, 40),
      '.in-item-alignment-left': { iconAndTextContainer: { justifyContent: 'flex-start' } },
      '.in-item-alignment-center': { iconAndTextContainer: { justifyContent: 'center' } },
      '.in-item-alignment-right': {
        iconAndTextContainer: { justifyContent: 'flex-end', paddingRight: medium },
      },
      '.large-icon': { item: { height: 80 } },
      '.icon-hidden': { iconAndTextContainer: { paddingLeft: 0 } },
    },
    'mavlin.navigation.TileGrid': {
      INCLUDE: ['subNavigation'],
      // The gaps are the margins of the tiles, which are half as wide at the edge of the page.
      gridRow: { padding: 0, gap: 0 },
      page: {
        '.small-gutter': { padding: 2 },
        '.medium-gutter': { padding: 4 },
        '.large-gutter': { padding: 8 },
      },
      item: {
        INCLUDE: ['alignmentVariants'],
        padding: small,
        aspectRatio: 1,
        '.small-gutter': { margin: 2 },
        '.medium-gutter': { margin: 4 },
        '.large-gutter': { margin: 8 },
      },
      backgroundImage: { resizeMode: 'cover' },
      text: nameOnPicture,
      ...sizes(15, 25, 40),
    },
    'mavlin.navigation.CardList': {
      INCLUDE: ['subNavigation'],
      page: {
        '.small-gutter': { paddingTop: 8, paddingHorizontal: 8 },
        '.medium-gutter': { paddingTop: 16, paddingHorizontal: 16 },
        '.large-gutter': { paddingTop: 24, paddingHorizontal: 24 },
        '.full-width': { paddingHorizontal: 0 },
      },
      item: {
        INCLUDE: ['alignmentVariants'],
        padding: small,
        // As a share of the card's width.
        heights: { small: 0.33, medium: 0.5, large: 0.625 },
        '.small-gutter': { marginBottom: 8 },
        '.medium-gutter': { marginBottom: 16 },
        '.large-gutter': { marginBottom: 24 },
      },
      text: nameOnPicture,
      ...sizes(15, 25, 40),
    },
  });
}
