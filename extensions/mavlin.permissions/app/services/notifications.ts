import { onAppState, permissions, type NotificationsResponse } from '@mavlin/device';
import { RESULTS } from '../constants';

/** Nothing is known before the phone has answered for the first time. */
let areAllowed = false;
const listeners = new Set<() => void>();

/**
 * Calls `listener` when she has allowed notifications, asked by the app or in the device settings;
 * returns how to stop that.
 */
export function onNotificationsAllowed(listener: () => void): () => void {
  // Nobody tells of a change in the settings, but she comes back from there.
  const stopLooking = onAppState((state) => {
    if (state === 'active') checkNotifications().catch(console.warn);
  });

  listeners.add(listener);

  return () => {
    stopLooking();
    listeners.delete(listener);
  };
}

async function noted(answer: Promise<NotificationsResponse>): Promise<NotificationsResponse> {
  const response = await answer;
  const wereAllowed = areAllowed;
  areAllowed = response.status === RESULTS.GRANTED;
  if (areAllowed && !wereAllowed) for (const listener of listeners) listener();
  return response;
}

export const checkNotifications = () => noted(permissions.checkNotifications());
export const requestNotifications = () => noted(permissions.requestNotifications());
