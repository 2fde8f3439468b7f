import { Platform } from 'react-native';
import type { CalendarEntry } from './types';

/**
 * Opens the phone's own form for a new entry. False when the user doesn't let the app near her
 * calendar.
 */
export async function addCalendarEntry({
  name,
  start,
  end,
  location,
  url,
}: CalendarEntry): Promise<boolean> {
  const { createEventInCalendarAsync, requestCalendarPermissionsAsync } =
    await import('expo-calendar/legacy');
  // Later versions show the form without asking, and so does Android.
  const mustAsk = Platform.OS === 'ios' && parseInt(Platform.Version, 10) < 17;
  if (mustAsk && !(await requestCalendarPermissionsAsync()).granted) return false;
  // Android's form has no field for an address.
  await createEventInCalendarAsync({
    title: name,
    startDate: start,
    endDate: end,
    location,
    url,
    notes: url,
  });

  return true;
}
