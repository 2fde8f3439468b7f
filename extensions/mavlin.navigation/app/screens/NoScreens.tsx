import { I18n } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import { EmptyStateView, Screen } from '@mavlin/ui';
import { NO_SCREENS } from '../constants';
import { ext } from '../ext';

function PlainNoScreens() {
  return (
    <Screen styleName="paper">
      <EmptyStateView styleName="wide-subtitle" message={I18n.t(ext('noScreensMessage'))} />
    </Screen>
  );
}

/** Shown in place of the whole app when it has no screen to open. */
export const NoScreens = connectStyle(NO_SCREENS)(PlainNoScreens);
