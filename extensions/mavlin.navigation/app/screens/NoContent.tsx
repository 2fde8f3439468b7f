import { I18n } from '@mavlin/core';
import { EmptyStateView, Screen } from '@mavlin/ui';

/** In place of a shortcut that has nothing to show. */
export const NoContent = () => (
  <Screen styleName="paper">
    <EmptyStateView message={I18n.t('mavlin.application.preview.noContentErrorMessage')} />
  </Screen>
);
