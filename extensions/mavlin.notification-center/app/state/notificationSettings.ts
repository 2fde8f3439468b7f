import type { AppState, UnknownAction } from '@mavlin/core';
import { createAction } from '@reduxjs/toolkit';
import { ext } from '../ext';
import { atHour } from '../services/timeOfDay';

export interface Timeframe {
  readonly beginsAt: string;
  readonly endsAt: string;
}

/** The user's settings for local notifications. The format of the times is that of `toTimeText`. */
export interface NotificationSettings {
  readonly dailyMessages: boolean;
  readonly dailyMessagesSettings: Timeframe;
  readonly remindMeToUseApp: boolean;
  readonly reminderTimes: readonly string[];
}

/**
 * The saved part of the settings: only what the user has changed. `reminderAt` comes from older
 * versions, which had a single reminder.
 */
export type ChosenSettings = Partial<NotificationSettings> & { readonly reminderAt?: string };

export const DEFAULT_TIMEFRAME: Timeframe = { beginsAt: atHour(8), endsAt: atHour(22) };
export const DEFAULT_REMINDER = atHour(8);

const DEFAULT_TIMES = [DEFAULT_REMINDER];

export const setNotificationSettings = createAction(
  ext('SET_NOTIFICATION_SETTINGS'),
  (changes: Partial<NotificationSettings>) => ({ payload: changes }),
);

export const notificationSettings = (
  state: ChosenSettings = {},
  action: UnknownAction,
): ChosenSettings =>
  setNotificationSettings.match(action) ? { ...state, ...action.payload } : state;

export const completeSettings = ({
  reminderAt,
  reminderTimes,
  ...chosen
}: ChosenSettings): NotificationSettings => ({
  dailyMessages: true,
  dailyMessagesSettings: DEFAULT_TIMEFRAME,
  remindMeToUseApp: true,
  ...chosen,
  reminderTimes: reminderTimes ?? (reminderAt ? [reminderAt] : DEFAULT_TIMES),
});

export const getNotificationSettings = (state: AppState): NotificationSettings =>
  completeSettings(state[ext()].notificationSettings);
