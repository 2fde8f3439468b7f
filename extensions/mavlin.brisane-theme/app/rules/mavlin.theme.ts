import { changeColorAlpha, createScopedResolver, defineRules, type Style } from '@mavlin/theme';

const resolve = createScopedResolver('mavlin.theme');

export const rules = (): Style =>
  defineRules({
    'mavlin.theme.ThemeListItem': {
      container: {
        minHeight: 50,
        paddingLeft: 20,
        paddingRight: 20,
        borderBottomWidth: 1,
        borderColor: changeColorAlpha(resolve('primaryButtonText.color'), 0.1),
      },
      text: { fontSize: 15, lineHeight: 18, color: resolve('primaryButtonText.color') },
      icon: { color: resolve('featuredColor') },
    },
  });
