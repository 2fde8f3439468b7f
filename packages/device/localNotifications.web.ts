import { push } from './pushService.web';
import { randomId } from './randomId';
import type { LocalNotification, LocalNotifications } from './types';

type Scheduled = LocalNotification & { id: string };
const scheduled = new Map<string, Scheduled>();

/** The same time of day, on the next day for which it is in the future. */
function nextDay(date: Date): Date {
  const next = new Date(date);
  do next.setDate(next.getDate() + 1);
  while (next.getTime() <= Date.now());
  return next;
}

/** Timers stand still while a computer sleeps, so the clock is read again every minute. */
const LONGEST_WAIT_MS = 60_000;

/** Shows a notification at its time. That only works while the page is open: it can't be woken. */
function showLater(notification: Scheduled): void {
  const { id, title, message, date, isDaily, data = {} } = notification;
  const timeLeft = Math.max(0, (date?.getTime() ?? 0) - Date.now());
  const delay = Math.min(timeLeft, LONGEST_WAIT_MS);

  setTimeout(() => {
    // It may have been cancelled, or moved to another time.
    if (scheduled.get(id) !== notification) return;
    if (timeLeft > delay) return showLater(notification);

    scheduled.delete(id);
    if (isDaily && date) add({ ...notification, date: nextDay(date) });
    if (globalThis.Notification?.permission !== 'granted') return;

    const shown = new Notification(title || message, {
      body: title ? message : undefined,
      // A second tab shows the same notification, and the browser keeps one of them. With the same
      // tag every day, it would replace yesterday's without a sound.
      tag: `${id} ${String(date)}`,
    });

    shown.onclick = () => {
      push({ data }, 'opened');
    };
  }, delay);
}

function add(notification: Scheduled): void {
  scheduled.set(notification.id, notification);
  showLater(notification);
}

export const localNotifications: LocalNotifications = {
  createChannel: () => Promise.resolve(),
  schedule(notification) {
    add({ ...notification, id: notification.id ?? randomId() });
    return Promise.resolve();
  },
  getScheduled: () => Promise.resolve([...scheduled.values()]),
  cancel(id) {
    scheduled.delete(id);
    return Promise.resolve();
  },
  clearBadge: () => {},
};
