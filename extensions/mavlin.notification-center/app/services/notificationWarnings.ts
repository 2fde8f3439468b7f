import { I18n } from '@mavlin/core';
import { alert, pushService } from '@mavlin/device';
import {
  ext as applicationExt,
  isProduction,
  resolveUnavailableText,
  unavailableInWeb,
} from 'mavlin.application';
import {
  checkNotifications,
  openSettings,
  requestNotifications,
  RESULTS,
} from 'mavlin.permissions';
import { text } from '../texts';

const offerSettings = (): void => {
  const open = async () => {
    await openSettings();
    // Notifies the listeners of `onNotificationsAllowed`.
    await checkNotifications();
  };

  alert(text('notificationPermissionsAlertTitle'), text('notificationPermissionsAlertMessage'), [
    {
      text: text('notificationPermissionsSettings'),
      onPress: () => {
        open().catch(console.warn);
      },
    },
    { text: text('notificationPermissionsCancel'), style: 'cancel' },
  ]);
};

/**
 * Requests the permission for notifications. If it was refused for good, offers to open the
 * settings.
 */
export async function askForNotifications(): Promise<void> {
  try {
    const { status } = await checkNotifications();
    const result = status === RESULTS.DENIED ? await requestNotifications() : { status };
    if (result.status === RESULTS.BLOCKED) offerSettings();
  } catch (error) {
    console.warn('Check push notification permissions failed:', error);
  }
}

/** Tells the user if no push messages can arrive: in a preview build, or without the permission. */
export async function warnIfBlocked(): Promise<void> {
  if (!isProduction()) {
    return alert(
      I18n.t(applicationExt('preview.pushGroupsPreviewAlertTitle')),
      I18n.t(applicationExt('preview.pushGroupsPreviewAlertMessage')),
    );
  }

  // The browser version receives no push messages, so it needs no permission.
  if (pushService.isAvailable) await askForNotifications();
}

/** Tells a user who switches on local notifications that the web preview doesn't show them. */
export const warnInWebPreview = (): void => {
  unavailableInWeb(undefined, resolveUnavailableText('Notifications are'));
};
