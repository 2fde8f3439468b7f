import { I18n } from '@mavlin/core';
import { alert, liveUpdater } from '@mavlin/device';
import { ext } from '../ext';

let openAlert: Promise<void> | undefined;

const showAlert = (): Promise<void> =>
  new Promise((resolve) => {
    alert(I18n.t(ext('newContentAlertTitle')), I18n.t(ext('newContentAlertMessage')), [
      { text: I18n.t(ext('laterButton')), onPress: resolve },
      { text: I18n.t(ext('acceptButton')), onPress: liveUpdater.restartApp },
    ]);
  });

/**
 * Asks the user whether to restart the app with its newest code. Resolves if the user declines.
 * There is never more than one alert.
 */
export const askForRestart = (): Promise<void> =>
  (openAlert ??= showAlert().finally(() => {
    openAlert = undefined;
  }));
