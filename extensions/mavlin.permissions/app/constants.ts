import type { Permission, PermissionStatus } from '@mavlin/device';

/** The permissions that the app requests, by the phone's names for them. */
export const PERMISSION_TYPES = {
  ANDROID_CAMERA: 'android.permission.CAMERA',
  ANDROID_READ_EXTERNAL_STORAGE: 'android.permission.READ_EXTERNAL_STORAGE',
  ANDROID_WRITE_EXTERNAL_STORAGE: 'android.permission.WRITE_EXTERNAL_STORAGE',
  ANDROID_ACCESS_FINE_LOCATION: 'android.permission.ACCESS_FINE_LOCATION',
  IOS_CAMERA: 'ios.permission.CAMERA',
  IOS_PHOTO_LIBRARY: 'ios.permission.PHOTO_LIBRARY',
  IOS_LOCATION_WHEN_IN_USE: 'ios.permission.LOCATION_WHEN_IN_USE',
  IOS_APP_TRACKING_TRANSPARENCY: 'ios.permission.APP_TRACKING_TRANSPARENCY',
} as const satisfies Readonly<Record<string, Permission>>;

export const RESULTS = {
  GRANTED: 'granted',
  /** Not granted yet: the app can request it. */
  DENIED: 'denied',
  /** Refused for good: only the device settings can change it. */
  BLOCKED: 'blocked',
  LIMITED: 'limited',
  UNAVAILABLE: 'unavailable',
} as const satisfies Readonly<Record<string, PermissionStatus>>;

export const PERMISSION_RESULT_TYPES = RESULTS;

export const ALARM_PERMISSION_STATUSES = {
  GRANTED: 'granted',
  DENIED: 'denied',
  UNKNOWN: 'unknown',
} as const;

export type AlarmPermissionStatus =
  (typeof ALARM_PERMISSION_STATUSES)[keyof typeof ALARM_PERMISSION_STATUSES];
