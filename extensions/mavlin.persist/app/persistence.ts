import { Persistence } from '@mavlin/core';
import { onAppState, onLeave, storage, type AppStateName } from '@mavlin/device';

let appState: AppStateName = 'active';

/** The state of the app on this device. */
export const persistence = new Persistence(storage, () => appState === 'background');

onAppState((state) => {
  appState = state;
  // What has changed in the last second would be lost with the app.
  if (state !== 'active') void persistence.saveAtOnce();
});

onLeave(persistence.saveAtOnce);
