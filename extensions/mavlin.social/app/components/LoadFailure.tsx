import { I18n } from '@mavlin/core';
import { EmptyStateView } from '@mavlin/ui';

/** Stands in place of what could not be loaded. */
export const LoadFailure = ({ onRetry }: { onRetry: () => void }) => (
  <EmptyStateView
    icon="refresh"
    message={I18n.t('mavlin.application.unexpectedErrorMessage')}
    onRetry={onRetry}
    retryButtonTitle={I18n.t('mavlin.application.tryAgainButton')}
  />
);
