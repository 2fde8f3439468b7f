import { stateRestored, type UnknownAction } from '@mavlin/core';
import { mapReducers } from '@mavlin/reducers';
import {
  getStatus,
  isAppendMode,
  LOAD_SUCCESS,
  resource,
  setStatus,
  updateStatus,
  type SuccessAction,
  type VorsaAction,
} from '@mavlin/vorsa-io';
import type { RssItem } from '../services/rssItem';
import { FRESH_SECONDS, withoutSearches } from './feeds';

// Some publishers are asked directly, not through the feed proxy, and answer in JSON of their own
// making.

export interface FeedPage {
  items: readonly RssItem[];
  /** The address of the page that follows. */
  next?: string | null;
}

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
