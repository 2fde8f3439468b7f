import { useEffect, useState } from 'react';
import type { Gif, GifService } from '../../services/gifs';

interface Query {
  readonly search: string;
  readonly page: number;
}

interface Response {
  /** The query that it belongs to. */
  readonly query?: Query;
  readonly gifs: readonly Gif[];
  readonly isFailed?: boolean;
  readonly isLast?: boolean;
}

const NONE: readonly Gif[] = [];

/** Loads the GIFs for a search, page by page. The old results stay until the new ones are there. */
export function useGifs(service: GifService, search: string, onFailure: () => void) {
  const [query, setQuery] = useState<Query>({ search, page: 0 });
  // A new search starts at its first page.
  if (query.search !== search) setQuery({ search, page: 0 });

  const [response, setResponse] = useState<Response>({ gifs: NONE });

  useEffect(() => {
    // Responses to former queries are ignored.
    let isCurrent = true;

    service.load(query.search, query.page).then(
      (gifs) => {
        if (!isCurrent) return;

        setResponse((former) => {
          const loaded = query.page ? former.gifs : NONE;
          // The trending GIFs change between two requests, so some may be on both pages.
          const added = gifs.filter(({ id }) => !loaded.some((gif) => gif.id === id));

          return { query, gifs: [...loaded, ...added], isLast: !gifs.length };
        });
      },
      () => {
        if (!isCurrent) return;
        setResponse(({ gifs }) => ({ query, gifs, isFailed: true }));
        onFailure();
      },
    );

    return () => {
      isCurrent = false;
    };
  }, [service, query, onFailure]);

  const { gifs, isFailed = false, isLast } = response;
  const isLoading = response.query !== query;

  return {
    gifs,
    isFailed,
    isLoading,
    hasMore: !isLast,
    /** Loads the next page, or retries the one that has failed. */
    loadMore: () => {
      if (isLoading || isLast) return;
      setQuery({ ...query, page: isFailed ? query.page : query.page + 1 });
    },
  };
}
