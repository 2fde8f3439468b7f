import { md5 } from 'js-md5';
import { fromNow } from 'mavlin.i18n';
import slugify from 'slugify';
import type { Article } from '../state';

/** How a list wants its articles written. */
export interface ArticleDisplay {
  disableUppercasing?: boolean;
  hideModificationTimestamp?: boolean;
}

declare module '@mavlin/core' {
  interface ScreenSettings extends ArticleDisplay {}
}

export const getArticleTitle = (
  { title = '' }: Pick<Article, 'title'>,
  { disableUppercasing }: ArticleDisplay,
): string => (disableUppercasing ? title : title.toUpperCase());

/** "3 days ago", or nothing. */
export const getArticleTime = (
  { timeUpdated }: Pick<Article, 'timeUpdated'>,
  { hideModificationTimestamp }: ArticleDisplay,
): string => (hideModificationTimestamp ? '' : fromNow(timeUpdated));

/** The addresses of the article's pictures, its own first. */
export const getArticleImages = ({
  image,
  gallery,
}: Pick<Article, 'image' | 'gallery'>): readonly string[] =>
  [image, ...(gallery ?? [])].flatMap((picture) => picture?.url || []);

/**
 * The id under which the likes of an article are kept. They would be lost if it came out
 * differently.
 */
export const resolveLikeResourceId = ({ id }: Pick<Article, 'id'>): string =>
  md5(slugify(id)).slice(0, 16);
