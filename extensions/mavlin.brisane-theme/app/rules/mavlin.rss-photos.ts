import { createScopedResolver, defineRules, type Style } from '@mavlin/theme';

const resolve = createScopedResolver('mavlin.rss-photos');

export function rules(): Style {
  const small = resolve<number>('smallGutter') ?? 8;
  const medium = resolve<number>('mediumGutter') ?? 16;
  // The rows of a grid have a small gap above them, but none below the last.
  return defineRules({
    'mavlin.rss-photos.PhotosGrid': {
      list: { gridContent: { padding: medium - small, paddingBottom: medium } },
    },
  });
}
