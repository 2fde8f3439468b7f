import { isIos, type Thunk } from '@mavlin/core';
import { checkNotifications, RESULTS } from 'mavlin.permissions';
import {
  cancelJourney,
  getActiveJourneys,
  getSettings,
  isJourneyActive,
  saveJourney,
  type Journey,
  type JourneyNotification,
} from '../state';
import { cancelScheduled, schedule } from './localNotifications';

const MINUTE_MS = 60_000;

const inMinutes = (minutes: number): Date => new Date(Date.now() + minutes * MINUTE_MS);

/** When and how the notifications of a journey come. */
export const notificationJourneys = {
  /** `extra` travels with each notification, to whoever handles a press on it. */
  async scheduleNotifications(
    triggerId: string,
    notifications: readonly JourneyNotification[],
    extra?: Readonly<Record<string, string>> | null,
  ): Promise<void> {
    await Promise.all(
      notifications.map(({ delay, title = '', body = '', action }, index) =>
        schedule('journey', `${triggerId}/${index}`, {
          title,
          message: body,
          date: inMinutes(delay),
          data: { triggerId, title, text: body, action, ...extra },
        }),
      ),
    );
  },

  /** For one that begins now. */
  calculateEndsAt: ({ notifications = [] }: Journey): string =>
    inMinutes(Math.max(0, ...notifications.map(({ delay }) => delay))).toISOString(),

  isJourneyActive,
};

/** Something has happened that may set off a journey. One that runs already goes on. */
export const triggerOccured =
  (triggerId: string, extra?: Readonly<Record<string, string>> | null): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const journey = getSettings(getState()).journeys?.find(
      ({ id, active }) => active && id === triggerId,
    );
    const isRunning = getActiveJourneys(getState()).some(({ id }) => id === triggerId);
    if (!journey?.notifications?.length || isRunning) return;
    if (isIos && (await checkNotifications()).status !== RESULTS.GRANTED) return;

    dispatch(
      saveJourney({
        ...journey,
        startedAt: Date.now(),
        estimatedEndsAt: notificationJourneys.calculateEndsAt(journey),
      }),
    );
    await notificationJourneys.scheduleNotifications(triggerId, journey.notifications, extra);
  };

/** Ends a journey, whatever it has shown so far. */
export const triggerCanceled =
  (triggerId: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    await cancelScheduled('journey', `${triggerId}/`);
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
    if (running && Date.now() <= running.startedAt + first * MINUTE_MS) {
      await dispatch(triggerCanceled(running.id));
    }
  };
