import { I18n, type App } from '@mavlin/core';
import { alert, liveUpdater } from '@mavlin/device';
import { ext } from '../ext';
import { fetchLiveUpdateStatus, getCurrentVersion, setCurrentVersion } from '../state';
import { findNewPackage } from './findNewPackage';

const askForRestart = (): void => {
  alert(I18n.t(ext('newContentAlertTitle')), I18n.t(ext('newContentAlertMessage')), [
    { text: I18n.t(ext('laterButton')) },
    { text: I18n.t(ext('acceptButton')), onPress: liveUpdater.restartApp },
  ]);
};

async function update(app: App): Promise<void> {
  const { dispatch, getState } = app.getStore();
  const { payload } = await dispatch(fetchLiveUpdateStatus());
  const found = findNewPackage(payload, getCurrentVersion(getState()));
  if (!found) return;
  const { address, ...version } = found;
  await liveUpdater.downloadUpdatePackage(address, String(version.version));
  dispatch(setCurrentVersion(version));
  askForRestart();
}

let isChecking = false;

/**
 * Fetches newer code when there is some. Who returns to the app while that goes on starts no second
 * check, and is not asked twice.
 */
export async function syncWithLiveUpdate(app: App): Promise<void> {
  if (isChecking) return;
  isChecking = true;
  try {
    await update(app);
  } catch (error) {
    console.warn('The app could not look for newer code.', error);
  } finally {
    isChecking = false;
  }
}
