import { I18n, textsOf } from '@mavlin/core';
import type { Style } from '@mavlin/theme';
import { EmptyStateView } from '@mavlin/ui';
import { FailedView } from 'mavlin.application';
import { ext } from '../ext';

interface Props {
  /** Whether the shortcut names a category to list. */
  hasCategory: boolean;
  hasFailed: boolean;
  /** Whether the list holds what was searched for. */
  isSearch: boolean;
  onRetry: () => void;
  style?: Style;
}

const text = textsOf('mavlin.application');

/** Says why a list shows nothing. */
export function ListPlaceholder({ hasCategory, hasFailed, isSearch, onRetry, style }: Props) {
  const look = { styleName: 'wide-subtitle', style };
  const noContent = text('preview.noContentErrorMessage');
  if (!hasCategory) return <EmptyStateView {...look} icon="error" message={noContent} />;
  if (hasFailed) return <FailedView onRetry={onRetry} style={style} />;
  if (isSearch) {
    return <EmptyStateView {...look} icon="search" message={I18n.t(ext('noSearchResultsText'))} />;
  }

  return (
    <EmptyStateView
      {...look}
      icon="refresh"
      message={noContent}
      retryButtonTitle={text('tryAgainButton')}
      onRetry={onRetry}
    />
  );
}
