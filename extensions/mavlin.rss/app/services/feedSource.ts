import type { AppState, Thunk } from '@mavlin/core';
import { find, next, QUIET, type ResourceDocument, type SuccessAction } from '@mavlin/vorsa-io';
import { getAppId, getExtensionServiceUrl } from 'mavlin.application';
import { FEED, getFeedUrl } from '../state/feeds';
import type { RssItem } from './rssItem';

const DEFAULT_PAGE_LIMIT = 20;
const HEADERS = { Accept: 'application/vnd.api+json' };

export interface FeedLoadOptions {
  /** Only the item of this id. */
  id?: string;
  searchText?: string;
  pageLimit?: number;
  /** How many items come before the first of the page. */
  offset?: number;
  /** Nobody is told when there is no network. */
  isQuiet?: boolean;
}

/** Where a list gets its items. */
export interface FeedSource {
  /** What is loaded under a key of `feedKey`. */
  getFeed: (state: AppState, key?: string) => readonly RssItem[];
  load: (shortcutId: string, options?: FeedLoadOptions) => Thunk<Promise<unknown>>;
  /** Appends the page that follows. */
  loadNext: (feed: object) => Thunk<Promise<unknown>>;
  /**
   * A search looks through the titles that are here, for a service that counts each question.
   */
  isSearchedOnDevice?: boolean;
}

type Answer = SuccessAction<ResourceDocument>;

/** Where the feed proxy has items of a type. */
export const buildFeedUrl = (state: AppState, schema: string): string =>
  `${getExtensionServiceUrl(state, 'mavlin.application', 'proxy')}/v1/apps/${getAppId()}/proxy/resources/${schema}{?query*}`;

export const loadFeed =
  (
    schema: string,
    tag: string,
    shortcutId: string,
    { id, searchText, pageLimit, offset, isQuiet = false }: FeedLoadOptions = {},
  ): Thunk<Promise<Answer>> =>
  (dispatch, getState) => {
    const state = getState();
    const query = {
      [FEED]: getFeedUrl(state, shortcutId),
      'filter[id]': id,
      'page[limit]': pageLimit || DEFAULT_PAGE_LIMIT,
      'page[offset]': offset,
      query: searchText || undefined,
    };

    const request = { endpoint: buildFeedUrl(state, schema), headers: HEADERS };

    return dispatch(find({ schema, request }, tag, { query }, { [QUIET]: isQuiet }));
  };

/** Appends the page that follows; gives nothing when there is none, or when one is on its way. */
export const loadNextFeedPage =
  (feed: object): Thunk<Promise<Answer | undefined>> =>
  (dispatch) =>
    dispatch(next(feed, true, { headers: HEADERS }));

/** The feeds that the proxy reads, as items of a type. */
export const proxyFeeds = (
  schema: string,
  tag: string,
  getFeed: FeedSource['getFeed'],
): FeedSource => ({
  getFeed,
  load: (shortcutId, options) => loadFeed(schema, tag, shortcutId, options),
  loadNext: loadNextFeedPage,
});
