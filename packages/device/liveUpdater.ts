import { fetchUpdateAsync, isEnabled, setExtraParamAsync } from 'expo-updates';
import { restart } from './restart';
import type { LiveUpdater } from './types';

/**
 * Downloads code packages from the one update service whose URL is built into the app. It runs only
 * packages that are signed with the key for the built-in certificate. Both are set in app.json,
 * under `updates`.
 */
export const liveUpdater: LiveUpdater = {
  startsWithNewest: false,
  async downloadUpdatePackage(url, versionCode) {
    if (!isEnabled) throw new Error('This build has no update service.');
    await setExtraParamAsync('package', url);
    await setExtraParamAsync('version', versionCode);
    const { isNew } = await fetchUpdateAsync();
    if (!isNew) throw new Error(`The update service does not have package ${versionCode}.`);
  },
  restartApp: restart,
};
