import { Toast } from '@mavlin/device';
import { text } from '../texts';

/** For what the user has asked for and did not get. */
export const tellFailure = (): void => { Toast.showError({ title: text('requestFailedToastTitle'), message: text('likeStateRequestFailedMessage') }); };
