import { permissions, type NotificationsResponse } from '@mavlin/device';
import { RESULTS } from '../constants';

let areAllowed: boolean | undefined;
const listeners = new Set<() => void>();

/**
 * Calls `listener` when she has allowed notifications, asked by the app or in the device settings;
 * returns how to stop that.
 */
export function onNotificationsAllowed(listener: () => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

async function noted(answer: Promise<NotificationsResponse>): Promise<NotificationsResponse> {
  const response = await answer;
  const wereRefused = areAllowed === false;
  areAllowed = response.status === RESULTS.GRANTED;
  if (wereRefused && areAllowed) for (const listener of listeners) listener();
  return response;
}

export const checkNotifications = () => noted(permissions.checkNotifications());
export const requestNotifications = () => noted(permissions.requestNotifications());
