import { useEffect, useState } from 'react';
import type { Gif, GifService } from '../../services/gifs';

interface Question {
  readonly search: string;
  readonly page: number;
}

const NONE: readonly Gif[] = [];

/** The GIFs for a text, page by page. While new ones are looked for, the old ones stay. */
export function useGifs(service: GifService, search: string, onFailure: () => void) {
  const [question, setQuestion] = useState<Question>({ search, page: 0 });
  // Another text begins with its first page.
  if (question.search !== search) setQuestion({ search, page: 0 });

  const [answer, setAnswer] = useState<{
    to?: Question;
    gifs: readonly Gif[];
    isFailed?: boolean;
    isLast?: boolean;
  }>({ gifs: NONE });

  useEffect(() => {
    // The answer to an older question counts no more.
    let isWanted = true;

    service.load(question.search, question.page).then(
      (gifs) => {
        if (!isWanted) return;

        setAnswer((former) => {
          const before = question.page ? former.gifs : NONE;
          // What many like changes while she looks through it: some come twice.
          return {
            to: question,
            gifs: [...before, ...gifs.filter(({ id }) => !before.some((gif) => gif.id === id))],
            isLast: !gifs.length,
          };
        });
      },
      () => {
        if (!isWanted) return;
        setAnswer(({ gifs }) => ({ to: question, gifs, isFailed: true }));
        onFailure();
      },
    );

    return () => {
      isWanted = false;
    };
  }, [service, question, onFailure]);

  const { gifs, isFailed = false, isLast } = answer;
  const isLoading = answer.to !== question;

  return {
    gifs,
    isFailed,
    isLoading,
    hasMore: !isLast,
    /** Asks for the next page, or once more for one that has failed. */
    loadMore: () => {
      if (!isLoading && !isLast) {
        setQuestion({ ...question, page: question.page + (isFailed ? 0 : 1) });
      }
    },
  };
}
