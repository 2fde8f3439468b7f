import { defineRules, type Style } from '@mavlin/theme';

export const rules = (): Style =>
  defineRules({
    'mavlin.rss-news.ArticleDetailsScreen': { INCLUDE: ['mavlin.news.ArticleDetailsScreen'] },
  });
