import { isIos, type Thunk } from '@mavlin/core';
import { checkNotifications, RESULTS } from 'mavlin.permissions';
import { cancelJourney, getActiveJourneys, getSettings, saveJourney } from '../state';
import { callOff, schedule } from './ownNotifications';

const MINUTE = 60_000;

/** Something has happened that may set off a journey. One that runs already goes on. */
export const triggerOccured =
  (triggerId: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const journey = getSettings(getState()).journeys?.find(
      ({ id, active }) => active && id === triggerId,
    );
    const { notifications = [] } = journey ?? {};
    if (
      !journey ||
      !notifications.length ||
      getActiveJourneys(getState()).some(({ id }) => id === triggerId)
    ) {
      return;
    }

    if (isIos && (await checkNotifications()).status !== RESULTS.GRANTED) return;

    const startedAt = Date.now();
    const after = (minutes: number) => new Date(startedAt + minutes * MINUTE);
    dispatch(
      saveJourney({
        ...journey,
        startedAt,
        estimatedEndsAt: after(Math.max(...notifications.map(({ delay }) => delay))).toISOString(),
      }),
    );
    await Promise.all(
      notifications.map(({ delay, title = '', body = '', action }, place) =>
        schedule('journey', `${triggerId}/${place}`, {
          title,
          message: body,
          date: after(delay),
          data: { triggerId, title, text: body, action },
        }),
      ),
    );
  };

/** Ends a journey, whatever it has shown so far. */
export const triggerCanceled =
  (triggerId: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    await callOff('journey', `${triggerId}/`);
    dispatch(cancelJourney(triggerId));
  };

/** Ends it unless something of it has been shown. */
export const cancelPendingJourney =
  (triggerId: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const running = getActiveJourneys(getState()).find(
      ({ id, trigger }) => id === triggerId || trigger?.value === triggerId,
    );
    const first = Math.min(...(running?.notifications ?? []).map(({ delay }) => delay));
    if (running && Date.now() <= running.startedAt + first * MINUTE) {
      await dispatch(triggerCanceled(running.id));
    }
  };
