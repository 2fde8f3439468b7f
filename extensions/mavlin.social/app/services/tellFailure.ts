import { Toast } from '@mavlin/ui';
import { text } from '../texts';

const tell = (message: Parameters<typeof text>[0]) => (): void => {
  Toast.showError({ title: text('requestFailedToastTitle'), message: text(message) });
};

/** For what the user has asked for and did not get. */
export const tellFailure = tell('likeStateRequestFailedMessage');
export const tellFailedLike = tell('likeActionRequestFailedMessage');
