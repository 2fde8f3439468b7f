import { onAppState, permissions, type NotificationsResponse } from '@mavlin/device';
import { RESULTS } from '../constants';

/** Stays false until the first check. */
let areAllowed = false;
const listeners = new Set<() => void>();

/**
 * Calls `listener` whenever notifications become allowed, in the app's dialog or in the device
 * settings. Returns a function that unsubscribes it.
 */
export function onNotificationsAllowed(listener: () => void): () => void {
  // The phone reports no change of its settings, so look again when the user comes back to the app.
  const stopChecking = onAppState((state) => {
    if (state === 'active') checkNotifications().catch(console.warn);
  });

  listeners.add(listener);

  return () => {
    stopChecking();
    listeners.delete(listener);
  };
}

async function notifyWhenAllowed(
  result: Promise<NotificationsResponse>,
): Promise<NotificationsResponse> {
  const response = await result;
  const wereAllowed = areAllowed;
  areAllowed = response.status === RESULTS.GRANTED;
  if (areAllowed && !wereAllowed) for (const listener of listeners) listener();
  return response;
}

export const checkNotifications = () => notifyWhenAllowed(permissions.checkNotifications());
export const requestNotifications = () => notifyWhenAllowed(permissions.requestNotifications());
