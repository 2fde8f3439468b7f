import { I18n, type AppState } from '@mavlin/core';
import type { LocalNotification, NotificationChannel } from '@mavlin/device';
import { getAppId } from 'mavlin.application';
import { Firebase } from 'mavlin.firebase';
import { ext } from '../ext';
import { getReminderMessage, getSettings, hasDailyMessages } from '../state';

/**
 * What the app shows by itself. Each kind has a channel on Android, with a name by which the user
 * finds it to silence it.
 */
const channels = {
  reminder: ['reminder', 'reminders'],
  daily: ['user_scheduled_notifications', 'dailyMessagesSectionTitle'],
  journey: ['journey_local_notifications', 'tips'],
} as const;

export type Kind = keyof typeof channels;

const channelOf = (kind: Kind): string => `${getAppId()}.${channels[kind][0]}`;

/** Only for the kinds that the app has: the phone's settings show them all. */
export function createChannels(state: AppState): Promise<unknown> {
  const { chime, journeys = [] } = getSettings(state);
  const isThere = {
    reminder: !!getReminderMessage(state),
    daily: hasDailyMessages(state),
    journey: journeys.length > 0,
  };

  return Firebase.createNotificationChannels(
    (Object.keys(channels) as Kind[])
      .filter((kind) => isThere[kind])
      .map((kind): NotificationChannel => ({
        id: channelOf(kind),
        name: I18n.t(ext(channels[kind][1])),
        ...(kind !== 'journey' && { soundName: chime?.fileName }),
      })),
  );
}

/** The id begins with the kind, so that one kind can be cancelled without the others. */
export const schedule = (
  kind: Kind,
  id: string,
  notification: Omit<LocalNotification, 'id' | 'channelId'>,
): Promise<void> =>
  Firebase.scheduleLocalNotification({
    ...notification,
    id: `${kind}-${id}`,
    channelId: channelOf(kind),
  });

/** Cancels what is to come of a kind, or those of them whose id begins so. */
export async function cancelScheduled(kind: Kind, beginning = ''): Promise<void> {
  const all = await Firebase.getScheduledNotifications();
  await Promise.all(
    all
      .filter(({ id }) => id.startsWith(`${kind}-${beginning}`))
      .map(({ id }) => Firebase.cancelLocalNotification(id)),
  );
}
