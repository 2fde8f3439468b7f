import {
  createScopedResolver,
  defineRules,
  dimensionRelativeToIphone,
  resolveFontWeight,
  responsiveWidth,
  type Style,
} from '@mavlin/theme';

const resolve = createScopedResolver('mavlin.places');

const EDGE = { borderWidth: 1, borderColor: 'rgba(68,79,108,0.2)' };
const WHITE = { color: '#FFF' };

export function rules(): Style {
  const cardWidth = (resolve<number>('sizes.window.width') ?? 375) / 2.5;
  const cardHeight = (cardWidth * 16) / 9;
  const medium = resolve('mediumGutter');
  const cell = (pictureHeight: number, textHeight: number) => ({
    container: { ...EDGE, borderRadius: 4, overflow: 'hidden' },
    // Over this picture there is only a button at the top, so it isn't darkened.
    imageContainer: {
      height: dimensionRelativeToIphone(pictureHeight),
      'mavlin.ui.Tile': {
        veil: { colors: ['rgba(0, 0, 0, 0.3)', 'rgba(0, 0, 0, 0)'], locations: [0, 0.4] },
      },
    },
    textContainer: {
      minHeight: dimensionRelativeToIphone(textHeight),
      padding: 10,
      backgroundColor: resolve('gridItemBackgroundColor'),
      borderTopWidth: 1,
      borderTopColor: EDGE.borderColor,
    },
    title: { fontWeight: resolveFontWeight('bold'), fontSize: 16, lineHeight: 24 },
  });

  return defineRules({
    'mavlin.places.PlaceFullGridRowView': cell(224, 92),
    'mavlin.places.PlaceHalfGridRowView': cell(110, 108),
    'mavlin.places.PlaceDealsList': {
      list: {
        listContent: {
          paddingLeft: medium,
          paddingVertical: medium,
          backgroundColor: resolve('paperColor'),
        },
        loadMoreSpinner: { width: cardWidth / 2, height: cardHeight, justifyContent: 'center' },
      },
    },
    'mavlin.places.DealListItem': {
      itemSize: { width: cardWidth, minHeight: cardHeight, borderRadius: 6 },
      overlayContainer: {
        flexGrow: 1,
        alignSelf: 'stretch',
        borderRadius: 6,
        // Dark enough for white text over any picture.
        backgroundColor: 'rgba(0, 0, 0, 0.55)',
      },
      endsCaption: { ...WHITE, textAlign: 'center' },
      title: { ...WHITE, textAlign: 'center', fontWeight: resolveFontWeight('500') },
      regularPriceCaption: WHITE,
      discountPriceCaption: {
        ...WHITE,
        fontWeight: resolveFontWeight('500'),
        marginRight: responsiveWidth(4),
      },
    },
  });
}
