import { useEffect, useState } from 'react';
import type { Gif, GifService } from '../../services/gifs';

interface Query {
  readonly search: string;
  readonly page: number;
}

const NONE: readonly Gif[] = [];

/** The GIFs for a text, page by page. While new ones are looked for, the old ones stay. */
export function useGifs(service: GifService, search: string, onFailure: () => void) {
  const [query, setQuery] = useState<Query>({ search, page: 0 });
  // Another text begins with its first page.
  if (query.search !== search) setQuery({ search, page: 0 });

  const [response, setResponse] = useState<{
    to?: Query;
    gifs: readonly Gif[];
    isFailed?: boolean;
    isLast?: boolean;
  }>({ gifs: NONE });

  useEffect(() => {
    // The response to an older query counts no more.
    let isWanted = true;

    service.load(query.search, query.page).then(
      (gifs) => {
        if (!isWanted) return;

        setResponse((former) => {
          const before = query.page ? former.gifs : NONE;
          // What many like changes while she looks through it: some come twice.
          return {
            to: query,
            gifs: [...before, ...gifs.filter(({ id }) => !before.some((gif) => gif.id === id))],
            isLast: !gifs.length,
          };
        });
      },
      () => {
        if (!isWanted) return;
        setResponse(({ gifs }) => ({ to: query, gifs, isFailed: true }));
        onFailure();
      },
    );

    return () => {
      isWanted = false;
    };
  }, [service, query, onFailure]);

  const { gifs, isFailed = false, isLast } = response;
  const isLoading = response.to !== query;

  return {
    gifs,
    isFailed,
    isLoading,
    hasMore: !isLast,
    /** Asks for the next page, or once more for one that has failed. */
    loadMore: () => {
      if (!isLoading && !isLast) {
        setQuery({ ...query, page: query.page + (isFailed ? 0 : 1) });
      }
    },
  };
}
