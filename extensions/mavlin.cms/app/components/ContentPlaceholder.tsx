import { I18n, textsOf } from '@mavlin/core';
import type { Style } from '@mavlin/theme';
import { EmptyStateView } from '@mavlin/ui';
import { ListPlaceholder } from 'mavlin.application';
import { ext } from '../ext';

interface Props {
  /** Whether the shortcut names a category to list. */
  hasCategory: boolean;
  hasFailed: boolean;
  /** Whether the list shows the results of a search. */
  isSearch: boolean;
  /** The name of the searched category, if there are others. */
  searchedCategory?: string;
  onRetry: () => void;
  /** Repeats the search in all categories. */
  onSearchEverything?: () => void;
  style?: Style;
}

const applicationText = textsOf('mavlin.application');

/** Tells the user why a list of content is empty. */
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
      <EmptyStateView
        {...look}
        icon="error"
        message={applicationText('preview.noContentErrorMessage')}
      />
    );
  }

  const hasNoResults = isSearch && !hasFailed;

  if (hasNoResults && searchedCategory) {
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

  if (hasNoResults) {
    return <EmptyStateView {...look} icon="search" message={I18n.t(ext('noSearchResultsText'))} />;
  }

  return <ListPlaceholder hasFailed={hasFailed} onRetry={onRetry} style={style} />;
}
