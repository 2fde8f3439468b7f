import type { AppDispatch, AppState } from '@mavlin/core';
import { Spinner } from '@mavlin/ui';
import { isBusy, isError } from '@mavlin/vorsa-io';
import { FailedView } from 'mavlin.application';
import { useDispatch, useSelector } from 'react-redux';
import { ext } from '../ext';
import { refreshPoints } from '../services/card';

/** A spinner until the card is loaded. After a failure it offers to try again. */
export function CardPending() {
  const dispatch = useDispatch<AppDispatch>();
  const card = useSelector((state: AppState) => state[ext()].card);

  return isError(card) && !isBusy(card) ? (
    <FailedView onRetry={() => dispatch(refreshPoints())} />
  ) : (
    <Spinner styleName="lg-gutter" />
  );
}
