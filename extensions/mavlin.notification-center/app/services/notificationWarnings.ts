import { I18n } from '@mavlin/core';
import { alert } from '@mavlin/device';
import {
  ext as applicationExt,
  isProduction,
  resolveUnavailableText,
  unavailableInWeb,
} from 'mavlin.application';
import { checkNotifications, openSettings, RESULTS } from 'mavlin.permissions';
import { text } from '../texts';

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

  if ((await checkNotifications()).status !== RESULTS.BLOCKED) return;

  alert(text('notificationPermissionsAlertTitle'), text('notificationPermissionsAlertMessage'), [
    {
      text: text('notificationPermissionsSettings'),
      onPress: () => {
        openSettings().catch(console.warn);
      },
    },
    { text: text('notificationPermissionsCancel'), style: 'cancel' },
  ]);
}

/** What the app would say by itself doesn't come in the web preview: she hears it as she turns it on. */
export const warnInWebPreview = (): void => {
  unavailableInWeb(undefined, resolveUnavailableText('Notifications are'));
};
