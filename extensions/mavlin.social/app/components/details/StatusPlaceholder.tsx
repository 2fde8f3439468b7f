import { I18n } from '@mavlin/core';
import { EmptyStateView } from '@mavlin/ui';
import { StatusViewSkeleton } from '../status/skeletons';

interface Props {
  isFailed: boolean;
  onRetry: () => void;
}

/** Stands in for a status that is on its way, or could not be loaded. */
export const StatusPlaceholder = ({ isFailed, onRetry }: Props) =>
  isFailed ? (
    <EmptyStateView
      icon="refresh"
      message={I18n.t('mavlin.application.unexpectedErrorMessage')}
      onRetry={onRetry}
      retryButtonTitle={I18n.t('mavlin.application.tryAgainButton')}
    />
  ) : (
    <StatusViewSkeleton />
  );
