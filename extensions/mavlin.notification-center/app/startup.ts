import { before, priorities, setPriority, type App } from '@mavlin/core';
import { whenIdle } from '@mavlin/device';
import { inBackground, QUIET, resourceRegistry } from '@mavlin/vorsa-io';
import { NotificationHandlers } from 'mavlin.firebase';
import { onNotificationsAllowed } from 'mavlin.permissions';
import { ext } from './ext';
import { scheduleDailyMessages } from './services/dailyMessages';
import { fetchGroups } from './services/fetchGroups';
import { createChannels } from './services/localNotifications';
import { syncReminders } from './services/reminders';
import { getServiceUrl } from './services/serviceUrl';
import {
  GROUPS_SCHEMA,
  invalidateNotifications,
  NOTIFICATIONS_SCHEMA,
  SCHEDULED_NOTIFICATIONS_SCHEMA,
  SELECTED_GROUPS_SCHEMA,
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
  const notifications = getServiceUrl(app.getState());
  const topics = getServiceUrl(app.getState(), 'firebase');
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

/** How each app that runs stops to plan reminders. */
const stopPlanning = new WeakMap<App, () => void>();

/**
 * Nobody waits for this. It needs her language: the phone's settings show the names of the
 * channels.
 */
export async function appDidFinishLaunching(app: App): Promise<void> {
  const { dispatch } = app.getStore();
  await whenIdle();
  inBackground(dispatch(fetchGroups({ [QUIET]: true })));
  await createChannels(app.getState());
  if (app.isUnmounted) return;

  const planReminders = () => {
    inBackground(dispatch(syncReminders()));
  };

  // An iPhone takes none before she has allowed it.
  stopPlanning.set(app, onNotificationsAllowed(planReminders));
  planReminders();
}

export const appWillUnmount = (app: App): void => {
  stopPlanning.get(app)?.();
};
