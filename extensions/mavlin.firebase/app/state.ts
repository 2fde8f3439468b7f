import { preventStateRehydration, type AppState, type UnknownAction } from '@mavlin/core';
import type { PushMessage } from '@mavlin/device';
import { combineReducers } from '@mavlin/reducers';
import { ext } from './ext';
import type { NotificationData } from './NotificationHandlers';

const QUEUE_NOTIFICATION = ext('QUEUE_NOTIFICATION');
const CLEAR_NOTIFICATION_QUEUE = ext('CLEAR_NOTIFICATION_QUEUE');

export const CONSUME_NOTIFICATION = ext('CONSUME_NOTIFICATION');

export const queueNotification = (payload: PushMessage) => ({ type: QUEUE_NOTIFICATION, payload });
export const clearNotificationQueue = () => ({ type: CLEAR_NOTIFICATION_QUEUE });

/** Goes where a message leads, as if it had been pressed. */
export const consumeNotification = (payload: NotificationData) => ({
  type: CONSUME_NOTIFICATION,
  payload,
});

export const reducer = preventStateRehydration(
  combineReducers({
    /** What was pressed before there was anything to open it in. */
    notificationQueue(state: PushMessage | null = null, action: UnknownAction) {
      if (action.type === QUEUE_NOTIFICATION) return action['payload'] as PushMessage;
      return action.type === CLEAR_NOTIFICATION_QUEUE ? null : state;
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
