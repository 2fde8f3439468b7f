import { I18n } from '@mavlin/core';
import { alert, liveUpdater } from '@mavlin/device';
import { ext } from '../ext';

let answer: Promise<void> | undefined;

const ask = (): Promise<void> =>
  new Promise((stay) => {
    alert(I18n.t(ext('newContentAlertTitle')), I18n.t(ext('newContentAlertMessage')), [
      { text: I18n.t(ext('laterButton')), onPress: stay },
      { text: I18n.t(ext('acceptButton')), onPress: liveUpdater.restartApp },
    ]);
  });

/** Offers to start the app with its newest code. Settles when the user would rather go on. */
export const askForRestart = (): Promise<void> =>
  (answer ??= ask().finally(() => {
    answer = undefined;
  }));
