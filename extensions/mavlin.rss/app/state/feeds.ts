import { isRestoreAction, type AppState, type Thunk, type UnknownAction } from '@mavlin/core';
import { mapReducers } from '@mavlin/reducers';
import {
  collection,
  find,
  invalidate,
  next,
  type ResourceDocument,
  type SuccessAction,
  type VorsaAction,
} from '@mavlin/vorsa-io';
import { getAppId, getExtensionServiceUrl, getShortcut } from 'mavlin.application';

const FEED = 'filter[url]';

export const FRESH_SECONDS = 900;

const DEFAULT_PAGE_LIMIT = 20;
const HEADERS = { Accept: 'application/vnd.api+json' };

export interface FeedLoadOptions {
  /** Only the item of this id. */
  id?: string;
  searchText?: string;
  pageLimit?: number;
}

type Answer = SuccessAction<ResourceDocument>;

const queryOf = (action: UnknownAction) =>
  (action as VorsaAction).meta?.params?.['query'] as
    Readonly<Record<string, string | undefined>> | undefined;

/** One list for each feed address. Whoever loads a feed with the same tag shares its list. */
export function rssFeed(schema: string, tag: string) {
  const feeds = mapReducers(
    (action) => queryOf(action)?.[FEED],
    () => collection(schema, tag, { expirationTime: FRESH_SECONDS }),
  );
  return (state: ReturnType<typeof feeds> | undefined, action: UnknownAction) =>
    (action as VorsaAction).meta?.schema === schema || isRestoreAction(action) || !state
      ? feeds(state, action)
      : state;
}

export const getFeedUrl = (state: AppState, shortcutId: string): string | undefined =>
  getShortcut(state, shortcutId)?.settings?.['feedUrl'] as string | undefined;

/** Where the feed proxy has items of a type. */
export const buildFeedUrl = (state: AppState, schema: string): string =>
  `${getExtensionServiceUrl(state, 'mavlin.application', 'proxy')}/v1/apps/${getAppId()}/proxy/resources/${schema}{?query*}`;

export const loadFeed =
  (
    schema: string,
    tag: string,
    shortcutId: string,
    { id, searchText, pageLimit }: FeedLoadOptions = {},
  ): Thunk<Promise<Answer>> =>
  (dispatch, getState) => {
    const state = getState();
    const query = {
      [FEED]: getFeedUrl(state, shortcutId),
      'filter[id]': id,
      'page[limit]': pageLimit || DEFAULT_PAGE_LIMIT,
      query: searchText || undefined,
    };

    return dispatch(
      find({ schema, request: { endpoint: buildFeedUrl(state, schema), headers: HEADERS } }, tag, {
        query,
      }),
    );
  };

/** Appends the page that follows; gives nothing when there is none, or when one is on its way. */
export const loadNextFeedPage =
  (feed: object): Thunk<Promise<Answer | undefined>> =>
  (dispatch) =>
    dispatch(next(feed, true, { headers: HEADERS }));

/** The feed is loaded anew when somebody looks at it next. */
export const invalidateFeed = (schema: string, tag: string, feedUrl: string): VorsaAction => {
  const action = invalidate(schema, tag);
  return { ...action, meta: { ...action.meta, params: { query: { [FEED]: feedUrl } } } };
};
