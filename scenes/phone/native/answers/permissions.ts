import { device, isAndroid } from '../host';

export const NOTIFICATIONS = isAndroid
  ? 'android.permission.POST_NOTIFICATIONS'
  : 'ios.permission.NOTIFICATIONS';
const CAMERA = isAndroid ? 'android.permission.CAMERA' : 'ios.permission.CAMERA';
const PLACE = isAndroid
  ? 'android.permission.ACCESS_COARSE_LOCATION'
  : 'ios.permission.LOCATION_WHEN_IN_USE';

export const isGranted = (permission: string): boolean =>
  device.permissions.get(permission) === 'granted';

type Status = 'granted' | 'denied' | 'blocked';

/** Android doesn't tell whether it may be asked again, before it is. */
function check(permission: string): Status {
  const known = device.permissions.get(permission);
  if (known === 'granted') return known;
  return known === 'blocked' && !isAndroid ? known : 'denied';
}

/** An iPhone asks once, Android twice. */
function ask(permission: string): Status {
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

const each = (permissions: readonly string[], how: typeof ask) =>
  Object.fromEntries(permissions.map((permission) => [permission, how(permission)]));

export const RNPermissions = {
  check,
  request: ask,
  checkMultiple: (permissions: readonly string[]) => each(permissions, check),
  requestMultiple: (permissions: readonly string[]) => each(permissions, ask),
  checkNotifications: () => ({ status: check(NOTIFICATIONS), settings: {} }),
  requestNotifications: () => ({ status: ask(NOTIFICATIONS), settings: {} }),
  canScheduleExactAlarms: () => true,
};

/** As Expo's libraries tell it. */
const told = (status: Status) => ({
  status: status === 'granted' ? status : 'denied',
  granted: status === 'granted',
  canAskAgain: status === 'denied',
  expires: 'never',
});

export const ExpoNotificationPermissionsModule = {
  getPermissionsAsync: () => told(check(NOTIFICATIONS)),
  requestPermissionsAsync: () => told(ask(NOTIFICATIONS)),
};

export const cameraPermissions = {
  getCameraPermissionsAsync: () => told(check(CAMERA)),
  requestCameraPermissionsAsync: () => told(ask(CAMERA)),
};

export const askForPhotos = () => told(ask('photos'));

export const ExpoLocation = {
  getCurrentPositionAsync() {
    if (!isGranted(PLACE)) throw new Error('Not authorized to use location services');
    return { coords: { latitude: 51.5442, longitude: -0.0595, accuracy: 50 }, timestamp: Date.now() };
  },
};
