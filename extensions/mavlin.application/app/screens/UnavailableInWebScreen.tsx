import { I18n } from '@mavlin/core';
import { EmptyStateView, Screen } from '@mavlin/ui';
import { ext } from '../ext';

/** Replaces a screen that the web preview can't show. */
export const UnavailableInWebScreen = () => (
  <Screen>
    <EmptyStateView
      icon="eye-crossed"
      message={I18n.t(ext('screenUnavailableInWebMessage'))}
      styleName="wide-subtitle"
    />
  </Screen>
);
