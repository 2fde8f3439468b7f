import { I18n } from '@mavlin/core';
import { EmptyStateView, Screen } from '@mavlin/ui';
import { ext } from '../ext';

/** In place of the whole app, when nothing in it can be opened. */
export const NoScreens = () => (
  <Screen styleName="paper">
    <EmptyStateView message={I18n.t(ext('noScreensMessage'))} />
  </Screen>
);
