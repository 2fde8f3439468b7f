import { preventStateRehydration, type AppState, type UnknownAction } from '@mavlin/core';
import type { PushMessage } from '@mavlin/device';
import { combineReducers } from '@mavlin/reducers';
import { createAction } from '@reduxjs/toolkit';
import { ext } from './ext';
import type { NotificationData } from './NotificationHandlers';

export const queueNotification = createAction(
  ext('QUEUE_NOTIFICATION'),
  (message: PushMessage) => ({
    payload: message,
  }),
);

export const clearNotificationQueue = createAction(ext('CLEAR_NOTIFICATION_QUEUE'));

/** Opens what a message leads to, as if the user had tapped it. */
export const consumeNotification = createAction(
  ext('CONSUME_NOTIFICATION'),
  (notification: NotificationData) => ({ payload: notification }),
);

export const reducer = preventStateRehydration(
  combineReducers({
    /** A message that was tapped before the navigation was ready. */
    notificationQueue(state: PushMessage | null = null, action: UnknownAction) {
      if (queueNotification.match(action)) return action.payload;
      return clearNotificationQueue.match(action) ? null : state;
    },
  }),
);

declare module '@mavlin/core' {
  interface AppState {
    'mavlin.firebase': ReturnType<typeof reducer>;
  }
}

export const getQueuedNotification = (state: AppState): PushMessage | null =>
  state[ext()].notificationQueue;
