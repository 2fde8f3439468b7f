import { I18n } from '@mavlin/core';
import { Toast } from '@mavlin/ui';
import { ext } from '../ext';

/** What she asked for needed the network, and did not come. */
export const tellFailure = (): void => {
  Toast.showError({
    title: I18n.t(ext('fetchFailedTitle')),
    message: I18n.t(ext('fetchFailedMessage')),
  });
};
