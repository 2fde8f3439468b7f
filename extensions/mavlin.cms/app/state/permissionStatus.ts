import type { UnknownAction } from '@mavlin/core';
import {
  UPDATE_LOCATION_PERMISSION,
  UPDATE_SECOND_PROMPT,
  type PermissionStatus,
} from './constants';

export type LocationPermission = (typeof PermissionStatus)[keyof typeof PermissionStatus];

/** The user's decisions about the permission for the location. */
export interface PermissionRecord {
  permission?: LocationPermission;
  /** Whether the app has already suggested to change the permission since it was refused. */
  secondPrompt?: boolean;
}

export const updateLocationPermission = (permission: LocationPermission) => ({
  type: UPDATE_LOCATION_PERMISSION,
  permission,
});

export const updateSecondPromptStatus = (secondPrompt: boolean) => ({
  type: UPDATE_SECOND_PROMPT,
  secondPrompt,
});

const INITIAL: PermissionRecord = { secondPrompt: false };

export function permissionStatus(
  state: PermissionRecord = INITIAL,
  action: UnknownAction,
): PermissionRecord {
  switch (action.type) {
    case UPDATE_LOCATION_PERMISSION:
      return { ...state, permission: action['permission'] as LocationPermission };
    case UPDATE_SECOND_PROMPT:
      return { ...state, secondPrompt: action['secondPrompt'] as boolean };
    default:
      return state;
  }
}
