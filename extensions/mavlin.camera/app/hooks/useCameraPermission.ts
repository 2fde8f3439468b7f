import { useEffect, useState } from 'react';
import { I18n, isIos } from '@mavlin/core';
import { alert } from '@mavlin/device';
import { useIsForeground } from 'mavlin.application';
import {
  checkPermissions,
  openSettings,
  PERMISSION_TYPES,
  requestPermissions,
  RESULTS,
} from 'mavlin.permissions';
import { ext } from '../ext';

const CAMERA = isIos ? PERMISSION_TYPES.IOS_CAMERA : PERMISSION_TYPES.ANDROID_CAMERA;

function showMissingPermission(): void {
  alert(
    I18n.t(ext('missingPermissionAlertTitle')),
    I18n.t(ext('permissionNotGranted')),
    [
      { text: I18n.t(ext('cancelButtonLabel')), style: 'cancel' },
      {
        text: I18n.t(ext('openSettingsButtonLabel')),
        onPress: () => {
          void openSettings();
        },
      },
    ],
    { cancelable: true },
  );
}

/**
 * Whether the app may use the camera; undefined until the user has decided. Requests the permission
 * once, and checks it again when the user comes back from the settings.
 */
export function useCameraPermission(): boolean | undefined {
  const [isGranted, setGranted] = useState<boolean>();
  const isForeground = useIsForeground();

  useEffect(() => {
    void requestPermissions(CAMERA).then((results) => {
      const isAllowed = results?.[CAMERA] === RESULTS.GRANTED;
      setGranted(isAllowed);
      if (results && !isAllowed) showMissingPermission();
    });
  }, []);

  useEffect(() => {
    if (isForeground && !isGranted) {
      void checkPermissions(CAMERA).then((result) => {
        if (result === RESULTS.GRANTED) setGranted(true);
      });
    }
  }, [isForeground, isGranted]);

  return isGranted;
}
