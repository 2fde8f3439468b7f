import { I18n } from '@mavlin/core';
import { EmptyStateView, Screen } from '@mavlin/ui';
import { ext } from '../ext';

/** In place of the details of an item that its feed no longer has. */
export const ItemGone = () => (
  <Screen styleName="paper">
    <EmptyStateView icon="error" message={I18n.t(ext('itemNotFoundMessage'))} />
  </Screen>
);
