import { restartInPlace } from './restart.web';
import type { LiveUpdater } from './types';

/** A page loads its newest code by itself. */
export const liveUpdater: LiveUpdater = {
  startsWithNewest: true,
  downloadUpdatePackage: () => Promise.resolve(),
  restartApp: restartInPlace,
};
