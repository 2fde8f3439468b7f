import { I18n } from '@mavlin/core';
import { EmptyStateView, type IconName } from '@mavlin/ui';

export interface EmptyStateProps {
  /** If given, it is shown in place of an empty list. */
  emptyStateMessage?: string;
  emptyStateIconName?: IconName;
  /** If given, the message has a retry button that calls it. */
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
