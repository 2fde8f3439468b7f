import { I18n } from '@mavlin/core';
import type { Style } from '@mavlin/theme';
import { EmptyStateView } from '@mavlin/ui';
import { ext } from '../ext';
import { FailedView } from './FailedView';

interface Props {
  hasFailed: boolean;
  onRetry: () => void;
  style?: Style;
}

/** Replaces a list that is empty or could not be loaded. Has a button that tries again. */
export function ListPlaceholder({ hasFailed, onRetry, style }: Props) {
  if (hasFailed) return <FailedView onRetry={onRetry} style={style} />;
  return (
    <EmptyStateView
      styleName="wide-subtitle"
      icon="refresh"
      message={I18n.t(ext('preview.noContentErrorMessage'))}
      retryButtonTitle={I18n.t(ext('tryAgainButton'))}
      onRetry={onRetry}
      style={style}
    />
  );
}
