import { useCallback, useEffect, useRef } from 'react';
import type { ListHandle } from '@mavlin/ui';
import { hasNext } from '@mavlin/vorsa-io';
import type { Statuses } from '../../state';

/** The new row is rendered by then. */
const DRAWING_MS = 100;

/**
 * Shows her what she has just written: it stands last. Pages that are not there yet come in
 * between, so the way goes on with each of them.
 */
export function useGoingToEnd(comments: Statuses) {
  const listRef = useRef<ListHandle>(null);
  const isOnTheWay = useRef(false);

  const goToEnd = useCallback(() => {
    isOnTheWay.current = hasNext(comments);

    setTimeout(() => {
      listRef.current?.scrollToEnd();
    }, DRAWING_MS);
  }, [comments]);

  useEffect(() => {
    if (isOnTheWay.current) goToEnd();
  }, [goToEnd]);

  return { listRef, goToEnd };
}
