import { Toast } from '@mavlin/ui';
import { getFailureText } from 'mavlin.application';
import { text } from '../texts';

const failureToast =
  (message: Parameters<typeof text>[0]) =>
  (failure: unknown): void => {
    Toast.showError({
      title: text('requestFailedToastTitle'),
      message: getFailureText(failure, text(message)),
    });
  };

/** For a request that the user made and that failed. */
export const showWallFailure = failureToast('likeStateRequestFailedMessage');
export const showLikeFailure = failureToast('likeActionRequestFailedMessage');
