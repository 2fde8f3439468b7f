import { I18n, textsOf } from '@mavlin/core';
import type { Style } from '@mavlin/theme';
import { EmptyStateView, type EmptyStateViewProps } from '@mavlin/ui';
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

function contentOf({ hasCategory, hasFailed, isSearch, onRetry }: Props): EmptyStateViewProps {
  const noContent = text('preview.noContentErrorMessage');
  if (!hasCategory) return { icon: 'error', message: noContent };
  if (isSearch && !hasFailed)
    {return { icon: 'search', message: I18n.t(ext('noSearchResultsText')) };}

  return {
    icon: 'refresh',
    message: hasFailed ? text('unexpectedErrorMessage') : noContent,
    retryButtonTitle: text('tryAgainButton'),
    onRetry,
  };
}

/** Says why a list shows nothing. */
export const ListPlaceholder = (props: Props) => (
  <EmptyStateView styleName="wide-subtitle" {...contentOf(props)} style={props.style} />
);
