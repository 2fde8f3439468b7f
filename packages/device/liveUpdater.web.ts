import { restartInPlace } from './restart.web';
import type { LiveUpdater } from './types';

/** A page brings its newest code by itself when it loads. */
export const liveUpdater: LiveUpdater = {
  startsWithNewest: true,
  downloadUpdatePackage: () => Promise.resolve(),
  restartApp: restartInPlace,
};
