import { I18n, type AppDispatch, type AppState } from '@mavlin/core';
import { EmptyStateView, Spinner } from '@mavlin/ui';
import { isBusy, isError } from '@mavlin/vorsa-io';
import { useDispatch, useSelector } from 'react-redux';
import { ext } from '../ext';
import { refreshPoints } from '../services/card';

const text = (key: string) => I18n.t(`mavlin.application.${key}`);

/** Stands where a card is still missing. When it can't be had, it can be asked for again. */
export function CardPending() {
  const dispatch = useDispatch<AppDispatch>();
  const card = useSelector((state: AppState) => state[ext()].card);
  if (!isError(card) || isBusy(card)) return <Spinner styleName="lg-gutter" />;
  return (
    <EmptyStateView
      styleName="wide-subtitle"
      icon="refresh"
      message={text('unexpectedErrorMessage')}
      onRetry={() => dispatch(refreshPoints())}
      retryButtonTitle={text('tryAgainButton')}
    />
  );
}
