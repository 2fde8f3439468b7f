import type { AppState, Thunk } from '@mavlin/core';
import { find, invalidate, type RequestOptions } from '@mavlin/vorsa-io';
import { selectPushNotificationGroups } from 'mavlin.push-notifications';
import { ext } from '../ext';
import {
  getNotificationGroups,
  GROUP_PREFIX,
  GROUPS_SCHEMA,
  NOTIFICATIONS_SCHEMA,
  SELECTED_GROUPS_SCHEMA,
  topicOf,
  type Topics,
} from '../state';

/** The topics for which the push service knows this device; nothing when it doesn't know it. */
const loadSubscribedTopics =
  (options: RequestOptions): Thunk<Promise<Topics | undefined>> =>
  async (dispatch, getState) => {
    const { deviceToken } = getState()[ext()];
    if (!deviceToken) return undefined;

    const { payload } = await dispatch(
      find<unknown>(SELECTED_GROUPS_SCHEMA, '', { deviceToken }, options),
    );

    return Array.isArray(payload) ? (payload as Topics) : undefined;
  };

/**
 * What this device should hear of: what she has chosen, here or on the device before, and what
 * everybody is to have. Nothing that she has left.
 */
function getWantedTopics(state: AppState, subscribed: Topics): Topics {
  const {
    selectedGroups: chosen,
    refusedGroups: refused,
    manuallyUnsubscribedGroups: left,
  } = state[ext()];
  const forAll = getNotificationGroups(state)
    .filter(({ subscribeByDefault }) => subscribeByDefault)
    .map(topicOf);

  return [...new Set([...chosen, ...refused, ...subscribed, ...forAll])].filter(
    // Other extensions have topics of their own.
    (topic) => topic.startsWith(GROUP_PREFIX) && !left.includes(topic),
  );
}

/**
 * Loads the groups, and makes what the push service knows of this device the same as what she wants:
 * on a new phone it knows nothing yet.
 */
export const fetchGroups =
  (options: RequestOptions = {}): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // At once: a topic that she has would seem to be off until the second answer.
    const [early] = await Promise.all([
      dispatch(loadSubscribedTopics(options)),
      dispatch(find(GROUPS_SCHEMA, '', {}, options)),
    ]);
    // At the start of the app the device may have got its token meanwhile.
    const loaded = early ?? (await dispatch(loadSubscribedTopics(options)));

    const { selectedGroups: chosen, manuallyUnsubscribedGroups: left } = getState()[ext()];
    const subscribed = loaded ?? chosen;
    const wanted = getWantedTopics(getState(), subscribed);
    const isNew = (topic: string) => !chosen.includes(topic);

    const added = wanted.filter((topic) => isNew(topic) || !subscribed.includes(topic));
    const removed = subscribed.filter((topic) => left.includes(topic));
    if (added.length || removed.length) {
      void dispatch(selectPushNotificationGroups({ added, removed }));
    }

    // An inbox that was opened before has asked for others.
    if (wanted.some(isNew)) dispatch(invalidate(NOTIFICATIONS_SCHEMA));
  };
