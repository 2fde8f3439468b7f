import type { RssItem } from 'mavlin.rss';

/** An item of a feed, without the fields that the proxy adds. */
export type FeedItem = Pick<RssItem, 'title' | 'author' | 'body' | 'summary' | 'link'> & {
  id: string;
  /** In UTC, as 2026-03-01T08:00:00. */
  timeUpdated?: string;
  /**
   * Names of files in `sample/content/pictures` and `sample/content/files`. Lists show the first
   * picture.
   */
  images?: readonly string[];
  videos?: readonly { file: string; still: string }[];
  audio?: string;
};

export interface Feed {
  image?: string;
  items: readonly FeedItem[];
}
