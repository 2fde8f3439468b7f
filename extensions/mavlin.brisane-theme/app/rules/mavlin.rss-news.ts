import type { Style } from '@mavlin/theme';

export const rules = (): Style => ({
  'mavlin.rss-news.ArticleDetailsScreen': { INCLUDE: ['mavlin.news.ArticleDetailsScreen'] },
});
