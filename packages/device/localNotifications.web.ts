import { push } from './pushService.web';
import { randomId } from './randomId';
import type { LocalNotification, LocalNotifications } from './types';

type Scheduled = LocalNotification & { id: string };
const scheduled = new Map<string, Scheduled>();

/** The same time on the next day that is still to come. */
function nextDay(date: Date): Date {
  const next = new Date(date);
  do next.setDate(next.getDate() + 1);
  while (next.getTime() <= Date.now());
  return next;
}

/** A page can't be woken. What is scheduled comes while it is open, if the browser may show it. */
function show(notification: Scheduled): void {
  const { id, title, message, date, isDaily, data = {} } = notification;
  const delay = Math.max(0, (date?.getTime() ?? 0) - Date.now());
  // Longer than a browser's clock can count.
  if (delay > 2 ** 31 - 1) return;

  setTimeout(() => {
    // It may have been called off, or set to another time.
    if (scheduled.get(id) !== notification) return;
    scheduled.delete(id);
    if (isDaily && date) keep({ ...notification, date: nextDay(date) });
    if (globalThis.Notification?.permission !== 'granted') return;

    new Notification(title || message, { body: title ? message : undefined }).onclick = () => {
      push({ data }, 'opened');
    };
  }, delay);
}

function keep(notification: Scheduled): void {
  scheduled.set(notification.id, notification);
  show(notification);
}

export const localNotifications: LocalNotifications = {
  createChannel: () => Promise.resolve(),
  schedule(notification) {
    keep({ ...notification, id: notification.id ?? randomId() });
    return Promise.resolve();
  },
  getScheduled: () => Promise.resolve([...scheduled.values()]),
  cancel: (id) => Promise.resolve(void scheduled.delete(id)),
  clearBadge: () => {},
};
