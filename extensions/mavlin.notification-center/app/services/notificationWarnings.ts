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
    // Whoever waits for the permission hears of a change.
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

/** She wants to hear from the app: the phone asks her, or where it doesn't ask, the app tells her. */
export async function askForNotifications(): Promise<void> {
  try {
    const { status } = await checkNotifications();
    const answer = status === RESULTS.DENIED ? await requestNotifications() : { status };
    if (answer.status === RESULTS.BLOCKED) offerSettings();
  } catch (error) {
    console.warn('Check push notification permissions failed:', error);
  }
}

/**
 * Says what keeps messages from coming: a build without them, or a phone that must not show them.
 */
export async function warnIfBlocked(): Promise<void> {
  if (!isProduction()) {
    return alert(
      I18n.t(applicationExt('preview.pushGroupsPreviewAlertTitle')),
      I18n.t(applicationExt('preview.pushGroupsPreviewAlertMessage')),
    );
  }

  // To a page no messages come, whatever its browser allows.
  if (pushService.isAvailable) await askForNotifications();
}

/** What the app would say by itself doesn't come in the web preview: she hears it as she turns it on. */
export const warnInWebPreview = (): void => {
  unavailableInWeb(undefined, resolveUnavailableText('Notifications are'));
};
