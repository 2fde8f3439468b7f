import { Toast } from '@mavlin/ui';
import { text } from '../texts';

/** What she asked for needed the network, and did not come. */
export const showEpisodeFailure = (): void => {
  Toast.showError({
    title: text('fetchFailedTitle'),
    message: text('fetchFailedMessage'),
  });
};
