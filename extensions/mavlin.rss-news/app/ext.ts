import { createExt } from '@mavlin/core';

export const ext = createExt('mavlin.rss-news');

export const RSS_NEWS_SCHEMA = 'mavlin.proxy.news';
export const NEWS_COLLECTION_TAG = 'latestNews';
export const ARTICLE_DETAILS_SCREEN = ext('ArticleDetailsScreen');
export const ARTICLES_LIST_SCREEN = ext('ArticlesListScreen');
