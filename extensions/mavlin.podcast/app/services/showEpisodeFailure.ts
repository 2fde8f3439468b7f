import { Toast } from '@mavlin/ui';
import { text } from '../texts';

/** Tells the user that a request that she started has failed. */
export const showEpisodeFailure = (): void => {
  Toast.showError({
    title: text('fetchFailedTitle'),
    message: text('fetchFailedMessage'),
  });
};
