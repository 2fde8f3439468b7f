import { isRecord } from '@mavlin/values';
import type { InboxNotification, PushGroup, ScheduledNotification } from './types';

// Checks the responses of the notification service, as far as a wrong one would crash the app.

export const readGroup = (item: unknown): PushGroup | undefined =>
  isRecord(item) && typeof item['tag'] === 'string' && typeof item['name'] === 'string'
    ? (item as unknown as PushGroup)
    : undefined;

/** A message for a single topic gets the topic's picture. */
export function readNotification(item: unknown): InboxNotification | undefined {
  if (!isRecord(item) || typeof item['id'] !== 'number') return undefined;
  const notification = item as unknown as InboxNotification;
  const { type, groups = [] } = notification.audience ?? {};
  const imageUrl = type === 'group' && groups.length === 1 ? groups[0]?.imageUrl : undefined;
  return imageUrl ? { ...notification, imageUrl } : notification;
}

export const readScheduled = (item: unknown): ScheduledNotification | undefined =>
  isRecord(item) && isRecord(item['content']) && isRecord(item['audience'])
    ? (item as unknown as ScheduledNotification)
    : undefined;
