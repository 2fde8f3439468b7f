import { I18n } from '@mavlin/core';
import { alert, permissions } from '@mavlin/device';
import { ext } from '../ext';

/** Tells the user that permissions are missing and offers to open the device settings. */
export function openDeviceSettings(
  title = I18n.t(ext('missingPermissionsTitle')),
  message = I18n.t(ext('missingPermissionsMessage')),
): void {
  alert(
    title,
    message,
    [
      { text: I18n.t(ext('cancel')), style: 'cancel' },
      {
        text: I18n.t(ext('openSettings')),
        onPress: () => {
          void permissions.openSettings();
        },
      },
    ],
    { cancelable: true },
  );
}
