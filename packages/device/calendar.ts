import { Platform } from 'react-native';
import type { CalendarEntry } from './types';

/** Opens the phone's form for a new entry. Returns false if the user doesn't allow it. */
export async function addCalendarEntry({
  name,
  start,
  end,
  location,
  url,
}: CalendarEntry): Promise<boolean> {
  const { createEventInCalendarAsync, requestCalendarPermissionsAsync } =
    await import('expo-calendar/legacy');
  // Android and newer iPhones show the form without a permission.
  const needsPermission = Platform.OS === 'ios' && parseInt(Platform.Version, 10) < 17;
  if (needsPermission && !(await requestCalendarPermissionsAsync()).granted) return false;

  // The URL is also in the notes, since Android's form has no field for it.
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
