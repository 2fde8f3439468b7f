import {
  createScopedResolver,
  defineRules,
  dimensionRelativeToIphone,
  responsiveHeight,
  responsiveWidth,
  type Style,
} from '@mavlin/theme';

const resolve = createScopedResolver('mavlin.cms');

/** Grows with the height of the screen, but never gets too small for text and fingers. */
const high = (value: number): number => Math.max(value, responsiveHeight(value));

export function rules(): Style {
  const backgroundColor = resolve('searchInputBackgroundColor') || '#F0F0F0';
  const color = resolve('searchTextColor') || '#666666';
  return defineRules({
    'mavlin.cms.SearchInput': {
      // Has the colour of the header, directly above it.
      container: {
        backgroundColor: resolve('mavlin.navigation', 'navBarBackground'),
        height: high(44) + 1,
        justifyContent: 'center',
        borderBottomWidth: 1,
        borderBottomColor: resolve('lineColor'),
      },
      searchBackground: {
        backgroundColor,
        borderRadius: 4,
        marginHorizontal: resolve('smallGutter'),
        height: high(30),
      },
      searchIcon: { color, marginHorizontal: responsiveWidth(10), marginVertical: high(5) },
      searchTextInput: {
        // Transparent, and as high as the whole bar, so that it is easy to hit.
        backgroundColor: 'transparent',
        color,
        placeholderTextColor: color,
        selectionColor: color,
        height: high(44),
        borderWidth: 0,
        outlineStyle: 'none',
        marginLeft: 0,
        paddingLeft: 0,
        paddingVertical: 0,
        width: (resolve<number>('sizes.window.width') ?? 375) - dimensionRelativeToIphone(110),
      },
      clearSearchContainer: { height: high(30), width: responsiveWidth(44) },
      clearSearchIcon: { color },
    },
  });
}
