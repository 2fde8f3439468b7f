import { I18n } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import { EmptyStateView, Screen } from '@mavlin/ui';
import { NO_CONTENT } from '../constants';

function PlainNoContent() {
  return (
    <Screen styleName="paper">
      <EmptyStateView
        styleName="wide-subtitle"
        message={I18n.t('mavlin.application.preview.noContentErrorMessage')}
      />
    </Screen>
  );
}

/** Shown in place of a shortcut that has no content. */
export const NoContent = connectStyle(NO_CONTENT)(PlainNoContent);
