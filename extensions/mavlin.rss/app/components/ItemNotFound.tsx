import { I18n } from '@mavlin/core';
import { EmptyStateView, Screen } from '@mavlin/ui';
import { ext } from '../ext';

/** Shown in place of a details screen if the feed no longer contains the item. */
export const ItemNotFound = () => (
  <Screen styleName="paper">
    <EmptyStateView icon="error" message={I18n.t(ext('itemNotFoundMessage'))} />
  </Screen>
);
