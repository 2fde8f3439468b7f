import { fetchUpdateAsync, isEnabled, setExtraParamAsync } from 'expo-updates';
import { restart } from './restart';
import type { LiveUpdater } from './types';

/**
 * The updater asks the one address that is built into the app, tells it which package is meant, and
 * runs only what is signed with the key that is built in, too. The project for the phone gets both
 * from `updates` in app.json.
 */
export const liveUpdater: LiveUpdater = {
  startsWithNewest: false,
  async downloadUpdatePackage(address, versionCode) {
    if (!isEnabled) throw new Error('This build has no update service.');
    await setExtraParamAsync('package', address);
    await setExtraParamAsync('version', versionCode);
    const { isNew } = await fetchUpdateAsync();
    if (!isNew) throw new Error(`The update service does not have package ${versionCode}.`);
  },
  restartApp: restart,
};
