import { md5 } from 'js-md5';
import { fromNow } from 'mavlin.i18n';
import slugify from 'slugify';
import type { Article } from '../state';

/** The settings of a list for the title and the date of its articles. */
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

/** The age of an article, such as "3 days ago". Empty if the list hides it. */
export const getArticleTime = (
  { timeUpdated }: Pick<Article, 'timeUpdated'>,
  { hideModificationTimestamp }: ArticleDisplay,
): string => (hideModificationTimestamp ? '' : fromNow(timeUpdated));

/** The URLs of all images of an article. The lead image comes first. */
export const getArticleImages = ({
  image,
  gallery,
}: Pick<Article, 'image' | 'gallery'>): readonly string[] =>
  [image, ...(gallery ?? [])].flatMap((picture) => picture?.url || []);

/** The id under which the server stores the likes of an article. It must never change. */
export const resolveLikeResourceId = ({ id }: Pick<Article, 'id'>): string =>
  md5(slugify(id)).slice(0, 16);
