import type { RssItem } from 'mavlin.rss';

/** An item of a feed as its author writes it: what the proxy adds is left out. */
export type FeedItem = Pick<RssItem, 'title' | 'author' | 'body' | 'summary' | 'link'> & {
  id: string;
  /** In UTC, as 2026-03-01T08:00:00. */
  timeUpdated?: string;
  /**
   * Names of files in `sample/content/pictures` and `sample/content/files`. The first one stands
   * for the item.
   */
  images?: readonly string[];
  videos?: readonly { file: string; still: string }[];
  audio?: string;
};

export interface Feed {
  image?: string;
  items: readonly FeedItem[];
}
