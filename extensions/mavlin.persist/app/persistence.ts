import { Persistence } from '@mavlin/core';
import { onAppState, onLeave, storage, type AppStateName } from '@mavlin/device';

let appState: AppStateName = 'active';

/** Saves the state of the app on the device. */
export const persistence = new Persistence(storage, () => appState === 'background');

onAppState((state) => {
  appState = state;
  // The device may end the app now, and saving is usually delayed by a second.
  if (state !== 'active') void persistence.saveAtOnce();
});

onLeave(persistence.saveAtOnce);
