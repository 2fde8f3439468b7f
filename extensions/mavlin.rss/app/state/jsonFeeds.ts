import { stateRestored, type TextKey, type Thunk, type UnknownAction } from '@mavlin/core';
import { mapReducers } from '@mavlin/reducers';
import {
  find,
  getStatus,
  isAppendMode,
  LOAD_SUCCESS,
  next,
  REFERENCE_STATUS,
  resource,
  setStatus,
  updateStatus,
  type ResourceStatus,
  type SuccessAction,
  type VorsaAction,
} from '@mavlin/vorsa-io';
import { getShortcut, type Settings } from 'mavlin.application';
import type { RssItem } from '../services/rssItem';
import {
  feedKey,
  FRESH_SECONDS,
  getFeedUrl,
  withoutSearches,
  type FeedLoadOptions,
  type FeedSource,
} from './feeds';

// Some publishers are asked directly, not through the feed proxy, and answer in JSON of their own
// making.

export interface FeedPage {
  items: readonly RssItem[];
  /** The address of the page that follows. */
  next?: string | null;
}

const JSON_ANSWER = { resourceType: 'json' } as const;
const FAILED = { validationStatus: 'invalid', busyStatus: 'idle', error: true } as const;

/** Changes the status of one list. */
const changeStatus = (
  schema: string,
  key: string,
  payload: Partial<ResourceStatus>,
): VorsaAction => ({
  type: REFERENCE_STATUS,
  meta: { schema, options: { feedKey: key } },
  payload,
});

/** The items of each feed, page after page. `readPage` says what an answer holds. */
export function jsonFeeds(schema: string, readPage: (answer: SuccessAction) => FeedPage) {
  const list = resource<readonly RssItem[]>(schema, []);

  function feed(state: readonly RssItem[] | undefined, action: UnknownAction): readonly RssItem[] {
    const answer = action as VorsaAction;
    if (answer.type !== LOAD_SUCCESS || answer.meta?.schema !== schema) return list(state, action);

    const { items, next: nextPage = null } = readPage(action as SuccessAction);
    const loaded = list(state, {
      ...answer,
      payload: isAppendMode(answer) ? [...(state ?? []), ...items] : items,
    });
    // A newer answer is here already.
    if (loaded === state) return state;

    const status = updateStatus(getStatus(loaded), {
      links: { next: nextPage },
      expirationTime: FRESH_SECONDS,
    });
    return setStatus(loaded, status);
  }

  const feeds = mapReducers('meta.options.feedKey', () => feed);
  return (state: ReturnType<typeof feeds> = {}, action: UnknownAction) =>
    feeds(stateRestored.match(action) ? withoutSearches(state) : state, action);
}

/** Where the first page of a shortcut's feed is. To find that out may take requests of its own. */
export type FindPage = (
  settings: Settings,
  options: FeedLoadOptions,
) => Thunk<Promise<{ endpoint: string; query: Readonly<Record<string, unknown>> }>>;

/**
 * There is no use in trying again now; `reason` is the key of a text that says why. The list's
 * status keeps it in its `meta`.
 */
export class NoFeed extends Error {
  constructor(readonly reason: TextKey) {
    super(reason);
  }
}

/** The feeds that `jsonFeeds` keeps. */
export const jsonFeedSource = (
  schema: string,
  getFeed: FeedSource['getFeed'],
  findPage: FindPage,
): FeedSource => ({
  getFeed,
  load:
    (shortcutId, options = {}) =>
    async (dispatch, getState) => {
      const settings = getShortcut(getState(), shortcutId)?.settings ?? {};
      const key = feedKey(getFeedUrl(getState(), shortcutId), options.searchText);
      dispatch(changeStatus(schema, key, { busyStatus: 'busy', meta: { reason: '' } }));

      const page = await dispatch(findPage(settings, options)).catch((error: unknown) => {
        const reason = error instanceof NoFeed ? error.reason : '';
        dispatch(changeStatus(schema, key, { ...FAILED, meta: { reason } }));
        throw error;
      });

      const request = { ...JSON_ANSWER, endpoint: `${page.endpoint}{?query*}` };
      return dispatch(find({ schema, request }, '', { query: page.query }, { feedKey: key }));
    },
  loadNext: (feed) => (dispatch) => dispatch(next(feed, true, JSON_ANSWER)),
});
