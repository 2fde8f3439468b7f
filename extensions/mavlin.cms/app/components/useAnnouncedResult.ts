import { useEffect, useEffectEvent, useRef } from 'react';
import { I18n } from '@mavlin/core';
import { announce } from '@mavlin/device';
import { hasNext, isBusy, isError } from '@mavlin/vorsa-io';
import { ext } from '../ext';

export interface SearchResult {
  /** Identifies the search: its text together with its category or filters. */
  search: string;
  /** The number of results that are loaded. */
  count: number;
  /** Whether further results are loaded when the user scrolls. */
  hasMore: boolean;
}

/**
 * The result of a search for `SearchInput`. Undefined without a search, while it is running, and
 * after it has failed.
 */
export function getSearchResult(
  search: string,
  list: readonly unknown[],
  isSearching = isBusy(list),
): SearchResult | undefined {
  if (!search || isSearching || isError(list)) return undefined;

  return { search, count: list.length, hasMore: hasNext(list) };
}

/** For a moment after a change of the search, the list still holds the previous results. */
const ANNOUNCEMENT_DELAY_MS = 300;

function describe({ count, hasMore }: SearchResult): string {
  if (!count) return I18n.t(ext('noSearchResultsText'));
  return hasMore
    ? I18n.t(ext('someSearchResultsText'))
    : I18n.t(ext('searchResultsText'), { count });
}

/** Announces the number of results to screen readers, once for each search. */
export function useAnnouncedResult(input: string, result?: SearchResult): void {
  const announcedSearch = useRef<string>(undefined);

  useEffect(() => {
    if (!input) announcedSearch.current = undefined;
  }, [input]);

  const announceResult = useEffectEvent(() => {
    if (!result || announcedSearch.current === result.search) return;
    announcedSearch.current = result.search;
    announce(describe(result));
  });

  const search = result?.search;

  useEffect(() => {
    if (!search) return undefined;
    const timer = setTimeout(() => announceResult(), ANNOUNCEMENT_DELAY_MS);

    return () => {
      clearTimeout(timer);
    };
  }, [search]);
}
