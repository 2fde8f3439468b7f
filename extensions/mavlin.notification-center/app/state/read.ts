import { isRecord } from '@mavlin/values';
import type { InboxNotification, PushGroup, ScheduledNotification } from './types';

// What the notification service sends, checked as far as the app would fall over it.

export const readGroup = (item: unknown): PushGroup | undefined =>
  isRecord(item) && typeof item['tag'] === 'string' && typeof item['name'] === 'string'
    ? (item as unknown as PushGroup)
    : undefined;

/** What was sent for one topic bears its picture. */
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
