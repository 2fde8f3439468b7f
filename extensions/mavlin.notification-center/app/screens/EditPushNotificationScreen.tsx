import { getRouteParams, type ScreenProps } from '@mavlin/core';
import { forAdministrators } from '../components/forAdministrators';
import { PushNotificationEditor } from '../components/PushNotificationEditor';
import { toForm } from '../services/scheduledNotification';
import type { ScheduledNotification } from '../state';

function EditPushNotification(props: ScreenProps) {
  const { notification } = getRouteParams<{ notification: ScheduledNotification }>(props);
  return notification ? (
    <PushNotificationEditor id={notification.id} start={toForm(notification)} />
  ) : null;
}

export const EditPushNotificationScreen = forAdministrators(
  EditPushNotification,
  'pushNotificationsEditPushScreenTitle',
);
