import type { App } from '@mavlin/core';
import { liveUpdater } from '@mavlin/device';
import { find, QUIET } from '@mavlin/vorsa-io';
import { getCurrentVersion, LIVE_UPDATE_STATUS_SCHEMA, setCurrentVersion } from '../state';
import { askForRestart } from './askForRestart';
import { findNewPackage } from './findNewPackage';

/** Quiet, because the user has not started the request, and needs no error message. */
const fetchLiveUpdateStatus = () => find(LIVE_UPDATE_STATUS_SCHEMA, '', {}, { [QUIET]: true });

let hasChecked = false;

async function update(app: App): Promise<void> {
  const { dispatch, getState } = app.getStore();
  const { payload } = await dispatch(fetchLiveUpdateStatus());
  const isFirstCheck = !hasChecked;
  hasChecked = true;

  const newPackage = findNewPackage(payload, getCurrentVersion(getState()));
  if (!newPackage) return;

  const { url, ...version } = newPackage;
  // In the browser, the first package found is the code that is already running.
  if (isFirstCheck && liveUpdater.startsWithNewest) {
    dispatch(setCurrentVersion(version));
    return;
  }

  await liveUpdater.downloadUpdatePackage(url, String(version.version));
  dispatch(setCurrentVersion(version));
  void askForRestart();
}

let isChecking = false;

/**
 * Downloads newer code if there is any, and asks for a restart. Does nothing while a check is
 * running.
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
