import type { Style } from '@mavlin/theme';

export const rules = (): Style => ({
  'mavlin.wordpress.ArticleDetailsScreen': { INCLUDE: ['mavlin.news.ArticleDetailsScreen'] },
});
