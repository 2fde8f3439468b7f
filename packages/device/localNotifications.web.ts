import { push } from './pushService.web';
import { randomId } from './randomId';
import type { LocalNotification, LocalNotifications } from './types';

type Scheduled = LocalNotification & { id: string };
const scheduled = new Map<string, Scheduled>();

/** A page can't be woken. What is scheduled comes while it is open, if the browser may show it. */
function show(notification: Scheduled): void {
  const { id, title, message, date, isDaily, data = {} } = notification;
  const delay = Math.max(0, (date?.getTime() ?? 0) - Date.now());
  // Longer than a browser's clock can count.
  if (delay > 2 ** 31 - 1) return;

  setTimeout(() => {
    // It may have been called off, or set to another time.
    if (scheduled.get(id) !== notification) return;
    if (!isDaily) scheduled.delete(id);
    if (globalThis.Notification?.permission !== 'granted') return;

    new Notification(title || message, { body: title ? message : undefined }).onclick = () => {
      push({ data }, 'opened');
    };
  }, delay);
}

export const localNotifications: LocalNotifications = {
  createChannel: () => Promise.resolve(),
  schedule(notification) {
    const known = { ...notification, id: notification.id ?? randomId() };
    scheduled.set(known.id, known);
    show(known);
    return Promise.resolve();
  },
  getScheduled: () => Promise.resolve([...scheduled.values()]),
  cancel: (id) => Promise.resolve(void scheduled.delete(id)),
  clearBadge: () => {},
};
