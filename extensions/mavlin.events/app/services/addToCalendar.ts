import { textsOf } from '@mavlin/core';
import { addCalendarEntry as addEntry, alert } from '@mavlin/device';
import { openSettings } from 'mavlin.permissions';
import type { EventItem } from '../state';
import { spanOf } from './times';

const text = textsOf('mavlin.events');

/** Adds an event to the device's calendar. Without permission it shows an alert. */
export async function addToCalendar({
  name,
  location,
  rsvpLink,
  ...times
}: EventItem): Promise<void> {
  const span = spanOf(times);
  if (!span) return;
  const hasPermission = await addEntry({
    ...span,
    name: name ?? '',
    location: location?.formattedAddress ?? undefined,
    url: rsvpLink ?? undefined,
  });
  if (hasPermission) return;

  alert(text('calendarPermissionsTitle'), text('calendarPermissionsMessage'), [
    {
      text: text('calendarPermissionsSettings'),
      onPress: () => {
        openSettings().catch(console.warn);
      },
    },
    { text: text('calendarPermissionsCancel'), style: 'cancel' },
  ]);
}
