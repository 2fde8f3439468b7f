import type { App } from '@mavlin/core';
import { liveUpdater } from '@mavlin/device';
import { find, QUIET } from '@mavlin/vorsa-io';
import { getCurrentVersion, LIVE_UPDATE_STATUS_SCHEMA, setCurrentVersion } from '../state';
import { askForRestart } from './askForRestart';
import { findNewPackage } from './findNewPackage';

/** Nobody has asked for it, so nobody is told when there is no network. */
const fetchLiveUpdateStatus = () => find(LIVE_UPDATE_STATUS_SCHEMA, '', {}, { [QUIET]: true });

let hasCompared = false;

async function update(app: App): Promise<void> {
  const { dispatch, getState } = app.getStore();
  const { payload } = await dispatch(fetchLiveUpdateStatus());
  const isFirst = !hasCompared;
  hasCompared = true;
  const found = findNewPackage(payload, getCurrentVersion(getState()));
  if (!found) return;

  const { address, ...version } = found;
  if (isFirst && liveUpdater.startsWithNewest) {
    dispatch(setCurrentVersion(version));
    return;
  }

  await liveUpdater.downloadUpdatePackage(address, String(version.version));
  dispatch(setCurrentVersion(version));
  void askForRestart();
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
