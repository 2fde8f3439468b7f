import { getCalendars } from 'expo-localization';

/** Whether the phone's clock counts to 24. */
export const uses24HourClock = (): boolean => getCalendars()[0]?.uses24hourClock ?? true;
