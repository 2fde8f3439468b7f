import { getCalendars } from 'expo-localization';

/** Whether the phone shows the time with 24 hours. */
export const uses24HourClock = (): boolean => getCalendars()[0]?.uses24hourClock ?? true;
