import type { AppState, Thunk, UnknownAction } from '@mavlin/core';
import { createRequest, find, getStatus, invalidate, setStatus } from '@mavlin/vorsa-io';
import { ext } from '../ext';
import { getServiceAddress } from '../services/serviceAddress';
import { getNotificationGroups, getSelectedGroups, NOTIFICATIONS_SCHEMA, topicOf } from './groups';
import { pagedList } from './pagedList';
import { readNotification } from './read';
import type { InboxNotification } from './types';

const MARKED_AS_READ = ext('MARK_AS_READ_SUCCESS');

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
  ({ id }: InboxNotification): Thunk<Promise<unknown>> =>
  (dispatch, getState) =>
    dispatch(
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

export const invalidateNotifications = () => invalidate(NOTIFICATIONS_SCHEMA);
