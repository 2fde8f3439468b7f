import { I18n } from '@mavlin/core';
import { EmptyStateView, type IconName } from '@mavlin/ui';

export interface EmptyStateProps {
  /** When given, an empty list shows it instead of the list. */
  emptyStateMessage?: string;
  emptyStateIconName?: IconName;
  /** Offers to try again. */
  emptyStateAction?: () => void;
}

export const EmptyState = ({
  emptyStateMessage,
  emptyStateIconName,
  emptyStateAction,
}: EmptyStateProps) => (
  <EmptyStateView
    message={emptyStateMessage}
    icon={emptyStateIconName}
    onRetry={emptyStateAction}
    retryButtonTitle={I18n.t('mavlin.application.tryAgainButton')}
  />
);
