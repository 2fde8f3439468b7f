import type { Thunk, UnknownAction } from '@mavlin/core';
import { mapReducers } from '@mavlin/reducers';
import {
  find,
  getStatus,
  invalidate,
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
import { FRESH_SECONDS, type FeedLoadOptions } from './feeds';

// Some publishers are asked without the proxy, and answer in plain JSON of their own making.

export interface FeedPage {
  items: readonly RssItem[];
  /** The address of the page that follows. */
  next?: string | null;
}

const PLAIN = { resourceType: 'json' } as const;
const FAILED = { validationStatus: 'invalid', busyStatus: 'idle', error: true } as const;

/** Changes how the list of one feed stands. */
const statusOf = (
  schema: string,
  feedUrl: string,
  payload: Partial<ResourceStatus>,
): VorsaAction => ({ type: REFERENCE_STATUS, meta: { schema, options: { feedUrl } }, payload });

/** The items of each feed by its address, page after page. `readPage` says what an answer holds. */
export function plainFeeds(schema: string, readPage: (answer: SuccessAction) => FeedPage) {
  const list = resource<readonly RssItem[]>(schema, []);
  return mapReducers<readonly RssItem[]>(
    'meta.options.feedUrl',
    () => (state, action: UnknownAction) => {
      const answer = action as VorsaAction;
      if (answer.type !== LOAD_SUCCESS || answer.meta?.schema !== schema) {
        return list(state, action);
      }

      const { items, next: nextPage = null } = readPage(action as SuccessAction);
      const loaded = list(state, {
        ...answer,
        payload: isAppendMode(answer) ? [...(state ?? []), ...items] : items,
      });

      return loaded === state
        ? state
        : setStatus(
            loaded,
            updateStatus(getStatus(loaded), {
              links: { next: nextPage },
              expirationTime: FRESH_SECONDS,
            }),
          );
    },
  );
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
  constructor(readonly reason: string) {
    super(reason);
  }
}

/** What was last asked of each feed. */
const wanted = new Map<string, FeedLoadOptions>();

/** What list screens do with such a feed. */
export const plainFeedOperations = (schema: string, findPage: FindPage) => ({
  loadFeed:
    (
      _schema: string,
      _tag: string,
      shortcutId: string,
      options: FeedLoadOptions = {},
    ): Thunk<Promise<unknown>> =>
    async (dispatch, getState) => {
      const settings = getShortcut(getState(), shortcutId)?.settings ?? {};
      const feedUrl = settings['feedUrl'] as string;
      wanted.set(feedUrl, options);
      // Somebody may search for something else while the page is being found.
      const isWanted = () => wanted.get(feedUrl) === options;
      dispatch(statusOf(schema, feedUrl, { busyStatus: 'busy', meta: { reason: '' } }));

      const { endpoint, query } = await dispatch(findPage(settings, options)).catch(
        (error: unknown) => {
          if (isWanted()) {
            dispatch(
              statusOf(schema, feedUrl, {
                ...FAILED,
                ...(error instanceof NoFeed && { meta: { reason: error.reason } }),
              }),
            );
          }

          throw error;
        },
      );

      return (
        isWanted() &&
        dispatch(
          find(
            { schema, request: { ...PLAIN, endpoint: `${endpoint}{?query*}` } },
            '',
            { query },
            { feedUrl },
          ),
        )
      );
    },
  loadNextFeedPage: (feed: object) => next(feed, true, PLAIN),
  invalidateFeed: (_schema: string, _tag: string, feedUrl: string) =>
    statusOf(schema, feedUrl, invalidate(schema).payload as Partial<ResourceStatus>),
});
