import type { AppState, UnknownAction } from '@mavlin/core';
import { ext } from '../ext';
import { atHour } from '../services/timeOfDay';

const SET_NOTIFICATION_SETTINGS = ext('SET_NOTIFICATION_SETTINGS');

export interface Timeframe {
  readonly beginsAt: string;
  readonly endsAt: string;
}

/**
 * What the user wants to hear from the app by itself. Its times are those of services/timeOfDay.
 */
export interface NotificationSettings {
  readonly dailyMessages: boolean;
  readonly dailyMessagesSettings: Timeframe;
  readonly remindMeToUseApp: boolean;
  readonly reminderTimes: readonly string[];
}

/** What she has chosen so far. Older versions knew one reminder. */
export type ChosenSettings = Partial<NotificationSettings> & { readonly reminderAt?: string };

export const DEFAULT_TIMEFRAME: Timeframe = { beginsAt: atHour(8), endsAt: atHour(22) };
export const DEFAULT_REMINDER = atHour(8);

const DEFAULT_TIMES = [DEFAULT_REMINDER];

export const setNotificationSettings = (payload: Partial<NotificationSettings>) => ({
  type: SET_NOTIFICATION_SETTINGS,
  payload,
});

export const notificationSettings = (
  state: ChosenSettings = {},
  action: UnknownAction,
): ChosenSettings =>
  action.type === SET_NOTIFICATION_SETTINGS
    ? { ...state, ...(action['payload'] as ChosenSettings) }
    : state;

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
