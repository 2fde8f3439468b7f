import { isIos, textsOf, type Thunk } from '@mavlin/core';
import { alert, getCurrentPosition, type DevicePosition } from '@mavlin/device';
import {
  checkPermissions,
  openSettings,
  PERMISSION_TYPES,
  request,
  requestPermissions,
  RESULTS,
} from 'mavlin.permissions';
import {
  getLocationPermissionStatus,
  PermissionStatus,
  updateLocationPermission,
  updateSecondPromptStatus,
} from '../state';

const LOCATION = isIos
  ? PERMISSION_TYPES.IOS_LOCATION_WHEN_IN_USE
  : PERMISSION_TYPES.ANDROID_ACCESS_FINE_LOCATION;

const text = textsOf('mavlin.cms');

/**
 * Finds out where the device is, and asks for the permission where that is called for. Gives null
 * when the user refuses or no position can be found, and nothing when the device can't tell whether
 * it may.
 */
export const locate =
  (): Thunk<Promise<DevicePosition | null | undefined>> => async (dispatch, getState) => {
    // Android shows its question a few times only: after a first answer the user is asked when she
    // wants to be.
    const mayAsk = isIos || !getLocationPermissionStatus(getState()).permission;
    const found = await checkPermissions(LOCATION);
    const status = found === RESULTS.DENIED && mayAsk ? await ask() : found;
    if (status === RESULTS.GRANTED) {
      dispatch(notePermission(true));
      // No signal is no refusal.
      return getCurrentPosition().catch(() => null);
    }

    if (status !== RESULTS.DENIED && status !== RESULTS.BLOCKED) return undefined;
    if (!dispatch(notePermission(false)) || !(await askForChange())) return null;
    await changePermission();

    return dispatch(locate());
  };

const ask = async () => (await requestPermissions(LOCATION))?.[LOCATION] ?? RESULTS.DENIED;

/**
 * Keeps the user's answer. True at the second refusal in a row: then it is time to ask whether she
 * wants to change it, once.
 */
const notePermission =
  (isGranted: boolean): Thunk<boolean> =>
  (dispatch, getState) => {
    const { permission, secondPrompt } = getLocationPermissionStatus(getState());
    const now = isGranted ? PermissionStatus.APPROVED : PermissionStatus.DENIED;
    if (permission !== now) {
      dispatch(updateLocationPermission(now));
      dispatch(updateSecondPromptStatus(false));
      return false;
    }

    if (isGranted || secondPrompt) return false;
    dispatch(updateSecondPromptStatus(true));

    return true;
  };

const askForChange = () =>
  new Promise<boolean>((answer) => {
    alert(
      text('locationPermissionsPrompt'),
      text(isIos ? 'iosLocationPermissionDisabled' : 'androidLocationPermissionDisabled'),
      [
        {
          text: text(isIos ? 'iosLocationPermissionSettings' : 'androidLocationPermissionEnable'),
          onPress: () => {
            answer(true);
          },
        },
        {
          text: text('cancelLocationPermissions'),
          style: 'cancel',
          onPress: () => {
            answer(false);
          },
        },
      ],
    );
  });

/** By the phone's own question, or in the settings when it is not asked any more. */
async function changePermission(): Promise<void> {
  const reason = {
    title: text('androidLocationPermissionTitle'),
    message: text('androidLocationPermissionMessage'),
    buttonPositive: text('androidLocationPermissionEnable'),
  };
  if (isIos || (await request(LOCATION, reason)) === RESULTS.BLOCKED) await openSettings();
}
