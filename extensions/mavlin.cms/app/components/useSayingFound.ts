import { useEffect, useEffectEvent, useRef } from 'react';
import { I18n } from '@mavlin/core';
import { announce } from '@mavlin/device';
import { hasNext, isBusy, isError } from '@mavlin/vorsa-io';
import { ext } from '../ext';

/** What a search has brought so far. */
export interface Found {
  /** Its words, and whatever else makes it another search: a category, filters. */
  search: string;
  count: number;
  /** The rest comes as she scrolls. */
  hasMore: boolean;
}

/** Nothing as long as the search goes on, where it has failed, or where there is none. */
export const foundIn = (
  search: string,
  list: readonly unknown[],
  isSearching = isBusy(list),
): Found | undefined =>
  search && !isSearching && !isError(list)
    ? { search, count: list.length, hasMore: hasNext(list) }
    : undefined;

/** Until then the list may still be the one from before. */
const SEARCH_BEGINS_MS = 300;

function describe({ count, hasMore }: Found): string {
  if (!count) return I18n.t(ext('noSearchResultsText'));
  return hasMore
    ? I18n.t(ext('someSearchResultsText'))
    : I18n.t(ext('searchResultsText'), { count });
}

/** Who can't see it hears what has come below the field in which she writes: once for each search. */
export function useSayingFound(input: string, found?: Found): void {
  const heard = useRef<string>(undefined);

  useEffect(() => {
    if (!input) heard.current = undefined;
  }, [input]);

  const say = useEffectEvent(() => {
    if (!found || heard.current === found.search) return;
    heard.current = found.search;
    announce(describe(found));
  });

  const search = found?.search;

  useEffect(() => {
    if (!search) return undefined;
    const timer = setTimeout(() => say(), SEARCH_BEGINS_MS);

    return () => {
      clearTimeout(timer);
    };
  }, [search]);
}
