import { createScopedResolver, defineRules, type Style } from '@mavlin/theme';

const resolve = createScopedResolver('mavlin.rss-photos');

export function rules(): Style {
  return defineRules({
    'mavlin.rss-photos.PhotosGrid': {
      list: {
        listContent: { padding: resolve('mediumGutter') },
        'mavlin.ui.GridRow': { padding: 0, paddingBottom: resolve('smallGutter') },
      },
    },
  });
}
