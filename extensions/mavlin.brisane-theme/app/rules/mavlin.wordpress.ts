import { defineRules, type Style } from '@mavlin/theme';

export const rules = (): Style =>
  defineRules({
    'mavlin.wordpress.ArticleDetailsScreen': { INCLUDE: ['mavlin.news.ArticleDetailsScreen'] },
  });
