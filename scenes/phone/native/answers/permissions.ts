import type { Permission } from '../../device';
import { device, isAndroid } from '../host';

/** What the libraries mean by their long names. */
const NAMES: readonly (readonly [RegExp, Permission])[] = [
  [/CAMERA/, 'camera'],
  [/LOCATION/, 'place'],
  [/NOTIFICATIONS/, 'notifications'],
  [/TRACKING/, 'tracking'],
  [/./, 'photos'],
];

const meantBy = (name: string): Permission => NAMES.find(([pattern]) => pattern.test(name))![1];

type Status = 'granted' | 'denied' | 'blocked';

/** Android doesn't tell whether it may be asked again, before it is. */
function check(permission: Permission): Status {
  const known = device.permissions.get(permission);
  if (known === 'granted') return known;
  return known === 'blocked' && !isAndroid ? known : 'denied';
}

/** An iPhone asks once, Android twice. */
function ask(permission: Permission): Status {
  const known = device.permissions.get(permission);
  if (known === 'granted' || known === 'blocked') return known;
  if (device.answer === 'allow') {
    device.permissions.set(permission, 'granted');
    return 'granted';
  }

  const isOver = !isAndroid || known === 'refused';
  device.permissions.set(permission, isOver ? 'blocked' : 'refused');

  return isOver ? 'blocked' : 'denied';
}

const each = (names: readonly string[], how: typeof ask) =>
  Object.fromEntries(names.map((name) => [name, how(meantBy(name))]));

export const RNPermissions = {
  check: (name: string) => check(meantBy(name)),
  request: (name: string) => ask(meantBy(name)),
  checkMultiple: (names: readonly string[]) => each(names, check),
  requestMultiple: (names: readonly string[]) => each(names, ask),
  checkNotifications: () => ({ status: check('notifications'), settings: {} }),
  requestNotifications: () => ({ status: ask('notifications'), settings: {} }),
  canScheduleExactAlarms: () => true,
};

/** As Expo's libraries tell it. */
function describe(permission: Permission) {
  const known = device.permissions.get(permission);
  const status = known === 'granted' ? known : known ? 'denied' : 'undetermined';
  return {
    status,
    granted: known === 'granted',
    canAskAgain: known !== 'blocked',
    expires: 'never',
  };
}

function askAndDescribe(permission: Permission) {
  ask(permission);
  return describe(permission);
}

export const ExpoNotificationPermissionsModule = {
  getPermissionsAsync: () => describe('notifications'),
  requestPermissionsAsync: () => askAndDescribe('notifications'),
};

export const cameraPermissions = {
  getCameraPermissionsAsync: () => describe('camera'),
  requestCameraPermissionsAsync: () => askAndDescribe('camera'),
};

export const askForPhotos = () => askAndDescribe('photos');

export const ExpoLocation = {
  getCurrentPositionAsync() {
    if (device.permissions.get('place') !== 'granted') {
      throw new Error('Not authorized to use location services');
    }
    return {
      coords: { latitude: 51.5442, longitude: -0.0595, accuracy: 50 },
      timestamp: Date.now(),
    };
  },
};
