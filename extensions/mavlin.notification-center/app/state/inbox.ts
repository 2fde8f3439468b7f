import type { AppState, Thunk, UnknownAction } from '@mavlin/core';
import { createRequest, find, getStatus, invalidate, setStatus } from '@mavlin/vorsa-io';
import { createAction } from '@reduxjs/toolkit';
import { getAccessToken } from 'mavlin.auth';
import { ext } from '../ext';
import { getServiceAddress } from '../services/serviceAddress';
import { getNotificationGroups, getSelectedGroups, NOTIFICATIONS_SCHEMA, topicOf } from './groups';
import { pagedList } from './pagedList';
import { readNotification } from './read';
import type { InboxNotification } from './types';

const MARKED_AS_READ = ext('MARK_AS_READ_SUCCESS');

const markAsReadByGuest = createAction(ext('READ_BY_GUEST'), (id: number) => ({ payload: id }));

type Inbox = readonly InboxNotification[];
const fromService = pagedList(NOTIFICATIONS_SCHEMA, readNotification);

export function notifications(state: Inbox | undefined, action: UnknownAction): Inbox {
  const inbox = fromService(state, action);
  const status = getStatus(inbox);
  if (action.type !== MARKED_AS_READ || !status) return inbox;
  const { id } = action['meta'] as { id: number };
  return setStatus(
    inbox.map((one) => (one.id === id ? { ...one, read: true } : one)),
    status,
  );
}

/** What was read on this device by somebody who was not signed in. */
export const readByGuest = (state: readonly number[] = [], action: UnknownAction) =>
  markAsReadByGuest.match(action) ? [...state, action.payload] : state;

// To the service all guests are one: its marks say of none what she has read.
const isGuest = (state: AppState): boolean => !getAccessToken(state);

export const isRead = (state: AppState, { id, read = false }: InboxNotification): boolean =>
  state[ext()].readByGuest.includes(id) || (read && !isGuest(state));

export const getInbox = (state: AppState): Inbox => state[ext()].notifications;

/** What was sent to everybody, and for the topics of this device. */
export const fetchNotifications = (): Thunk<Promise<unknown>> => (dispatch, getState) => {
  const selected = getSelectedGroups(getState());
  const ids = getNotificationGroups(getState())
    .filter((group) => selected.includes(topicOf(group)))
    .map(({ id }) => id);
  return dispatch(
    find(NOTIFICATIONS_SCHEMA, '', ids.length ? { query: { 'filter[groupId]': ids } } : {}),
  );
};

export const markAsRead =
  (notification: InboxNotification): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { id } = notification;
    if (isRead(getState(), notification)) return;
    if (isGuest(getState())) {
      dispatch(markAsReadByGuest(id));
      return;
    }

    await dispatch(
      createRequest(
        {
          endpoint: `${getServiceAddress(getState())}/functions/read?device_id=universal`,
          method: 'POST',
          headers: {},
          body: { ids: [id] },
        },
        [
          ext('MARK_AS_READ_REQUEST'),
          { type: MARKED_AS_READ, meta: { id } },
          ext('MARK_AS_READ_ERROR'),
        ],
      ),
    );
  };

export const invalidateNotifications = () => invalidate(NOTIFICATIONS_SCHEMA);
