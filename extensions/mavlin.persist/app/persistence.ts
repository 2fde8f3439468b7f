import { Persistence } from '@mavlin/core';
import { onAppState, onLeave, storage } from '@mavlin/device';

/** The state of the app on this device. */
export const persistence = new Persistence(storage);

// What has changed in the last second would be lost with the app.
onAppState((state) => { if (state !== 'active') void persistence.saveAtOnce(); });
onLeave(persistence.saveAtOnce);
