import { I18n } from '@mavlin/core';
import { EmptyStateView } from '@mavlin/ui';
import { ext } from '../ext';

interface Props {
  onRetry: () => void;
  /** Default: an arrow, as for what can be loaded again. */
  icon?: string;
  styleName?: string;
}

/** Stands where something could not be loaded, with a button that asks for it again. */
export const FailedView = (props: Props) => (
  <EmptyStateView
    icon="refresh"
    message={I18n.t(ext('unexpectedErrorMessage'))}
    retryButtonTitle={I18n.t(ext('tryAgainButton'))}
    {...props}
  />
);
