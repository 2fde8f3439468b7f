import {
  before,
  priorities,
  SET_NAVIGATION_INITIALIZED,
  setPriority,
  type App,
  type AppMiddleware,
  type AppState,
} from '@mavlin/core';
import { whenIdle } from '@mavlin/device';
import { inBackground, QUIET, resourceRegistry } from '@mavlin/vorsa-io';
import { getExtensionSettings, hideUselessShortcuts } from 'mavlin.application';
import { NotificationHandlers } from 'mavlin.firebase';
import { closeStack, openStack } from 'mavlin.navigation';
import { ext } from './ext';
import { scheduleDailyMessages } from './services/dailyMessages';
import { createChannels } from './services/localNotifications';
import { syncReminders } from './services/reminders';
import { getServiceAddress } from './services/service';
import {
  fetchGroups,
  getPushPermissionPromptStatus,
  getReminderMessage,
  getSettings,
  GROUPS_SCHEMA,
  hasDailyMessages,
  invalidateNotifications,
  NOTIFICATIONS_SCHEMA,
  SCHEDULED_NOTIFICATIONS_SCHEMA,
  SELECTED_GROUPS_SCHEMA,
  setPushPermissionPromptStatus,
} from './state';

export const appWillMount = setPriority((app: App): void => {
  const { dispatch, getState } = app.getStore();

  NotificationHandlers.registerNotificationReceivedHandlers({
    owner: ext(),
    notificationHandlers: {
      onNotificationReceivedForeground(message) {
        dispatch(invalidateNotifications());
        return scheduleDailyMessages(message, getState());
      },
    },
  });
}, before(priorities.FIREBASE));

function registerResources(app: App): void {
  const notifications = getServiceAddress(app.getState());
  const topics = getServiceAddress(app.getState(), 'firebase');
  const addresses = {
    [NOTIFICATIONS_SCHEMA]: `${notifications}/functions/getInbox?device_id=universal{&query*}`,
    [GROUPS_SCHEMA]: `${notifications}/objects/Group?device_id=universal`,
    [SELECTED_GROUPS_SCHEMA]: `${topics}/objects/Topics?deviceToken={deviceToken}`,
    [SCHEDULED_NOTIFICATIONS_SCHEMA]: `${notifications}/objects/ScheduledNotification?type=manual`,
  };
  for (const [schema, endpoint] of Object.entries(addresses)) {
    resourceRegistry.registerResource({ schema, request: { endpoint, resourceType: 'JSON' } });
  }
}

export const appDidMount = setPriority(registerResources, priorities.FIRST);

/**
 * Nobody waits for this. It needs her language: the phone's settings show the names of the
 * channels.
 */
export async function appDidFinishLaunching(app: App): Promise<void> {
  const { dispatch } = app.getStore();
  await whenIdle();
  inBackground(dispatch(fetchGroups({ [QUIET]: true })));
  await createChannels(app.getState());
  await dispatch(syncReminders());
}

/** What an onboarding extension tells when its pages are through. */
const ONBOARDING_FINISHED = 'mavlin.onboarding.ONBOARDING_FINISHED';

const isOnboardingConfigured = (state: AppState): boolean =>
  !!getExtensionSettings<{ pageSettings: readonly unknown[] }>(state, 'mavlin.onboarding')
    .pageSettings?.length;

/** Whether the app can be used from now on: an onboarding goes ahead of everything else. */
const opensApp = (action: unknown, state: AppState): boolean => {
  const { type } = action as { type?: unknown };
  return (
    type === ONBOARDING_FINISHED ||
    (type === SET_NAVIGATION_INITIALIZED && !isOnboardingConfigured(state))
  );
};

/** An app may begin with the question for notifications, once. */
const askAtFirstLaunch: AppMiddleware =
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    const result = next(action);
    const isFirst = opensApp(action, getState()) && !getPushPermissionPromptStatus(getState());
    if (isFirst && getSettings(getState()).displayPermissionScreenOnFirstLaunch) {
      const onComplete = () => {
        closeStack(ext());
        dispatch(setPushPermissionPromptStatus(true));
      };

      openStack(ext(), { onComplete });
    }

    return result;
  };

/** What each screen sets. Without any of it in the app nothing leads there. */
const subjects: Readonly<Record<string, readonly ((state: AppState) => unknown)[]>> = {
  [ext('NotificationSettingsScreen')]: [getReminderMessage, hasDailyMessages],
  [ext('ReminderSettingsScreen')]: [getReminderMessage],
  [ext('NotificationDailySettingsScreen')]: [hasDailyMessages],
};

export const middleware = [
  hideUselessShortcuts(
    ({ screen }, state) => subjects[screen ?? '']?.every((isThere) => !isThere(state)) ?? false,
  ),
  setPriority(askAtFirstLaunch, priorities.LAST),
];
