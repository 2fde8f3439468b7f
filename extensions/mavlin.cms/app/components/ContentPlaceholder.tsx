import { I18n, textsOf } from '@mavlin/core';
import type { Style } from '@mavlin/theme';
import { EmptyStateView } from '@mavlin/ui';
import { ListPlaceholder } from 'mavlin.application';
import { ext } from '../ext';

interface Props {
  /** Whether the shortcut names a category to list. */
  hasCategory: boolean;
  hasFailed: boolean;
  /** Whether the list holds what was searched for. */
  isSearch: boolean;
  /** The category that was searched, if there are others. */
  searchedCategory?: string;
  onRetry: () => void;
  /** Searches beyond the category. */
  onSearchEverything?: () => void;
  style?: Style;
}

const text = textsOf('mavlin.application');

/** Says why a list of content shows nothing. */
export function ContentPlaceholder({
  hasCategory,
  hasFailed,
  isSearch,
  searchedCategory,
  onRetry,
  onSearchEverything,
  style,
}: Props) {
  const look = { styleName: 'wide-subtitle', style };
  if (!hasCategory) {
    return (
      <EmptyStateView {...look} icon="error" message={text('preview.noContentErrorMessage')} />
    );
  }
  if (isSearch && !hasFailed && searchedCategory) {
    return (
      <EmptyStateView
        {...look}
        icon="search"
        message={I18n.t(ext('noSearchResultsInCategoryText'), { category: searchedCategory })}
        onRetry={onSearchEverything}
        retryButtonTitle={I18n.t(ext('searchEverythingButton'))}
      />
    );
  }
  if (isSearch && !hasFailed) {
    return <EmptyStateView {...look} icon="search" message={I18n.t(ext('noSearchResultsText'))} />;
  }

  return <ListPlaceholder hasFailed={hasFailed} onRetry={onRetry} style={style} />;
}
