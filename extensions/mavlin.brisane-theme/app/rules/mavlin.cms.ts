import { createScopedResolver, dimensionRelativeToIphone, responsiveHeight, responsiveWidth, type Style } from '@mavlin/theme';

const resolve = createScopedResolver('mavlin.cms');

export function rules(): Style {
  const backgroundColor = resolve('searchInputBackgroundColor') || '#F0F0F0';
  const color = resolve('searchTextColor') || '#666666';
  return {
    'mavlin.cms.SearchInput': {
      // The field continues the header.
      container: { backgroundColor: resolve('mavlin.navigation', 'navBarBackground'), height: responsiveHeight(44), justifyContent: 'center' },
      searchBackground: { backgroundColor, borderRadius: 4, marginHorizontal: resolve('smallGutter'), height: responsiveHeight(30) },
      searchIcon: { color, marginHorizontal: responsiveWidth(10), marginVertical: responsiveHeight(5) },
      searchTextInput: {
        backgroundColor, color, placeholderTextColor: color, selectionColor: color, height: responsiveHeight(30), minHeight: 0, borderWidth: 0, outlineStyle: 'none',
        marginLeft: 0, paddingLeft: 0, paddingVertical: 0, width: (resolve<number>('sizes.window.width') ?? 375) - dimensionRelativeToIphone(110),
      },
      clearSearchContainer: { height: responsiveHeight(30), width: responsiveWidth(44) },
      clearSearchIcon: { color },
    },
  };
}
