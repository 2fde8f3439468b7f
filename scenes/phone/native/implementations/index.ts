import * as alerts from './alerts';
import * as animations from './animations';
import * as files from './files';
import * as gestures from './gestures';
import * as measuring from './measuring';
import * as network from './network';
import * as notifications from './notifications';
import * as permissions from './permissions';
import * as photos from './photos';
import * as sharing from './sharing';
import * as sound from './sound';
import * as storage from './storage';
import * as system from './system';

/**
 * The implementations of native modules, by their names. Methods that are in none of these files do
 * nothing.
 */
export const implementations: Readonly<Record<string, unknown>> = {
  ...alerts,
  ...animations,
  ...files,
  ...gestures,
  ...measuring,
  ...network,
  ...notifications,
  ...permissions,
  ...photos,
  ...sharing,
  ...sound,
  ...storage,
  ...system,
};
