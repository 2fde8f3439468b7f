import { I18n } from '@mavlin/core';
import { addToCalendar as addEntry, alert } from '@mavlin/device';
import { openSettings } from 'mavlin.permissions';
import { ext } from '../ext';
import type { EventItem } from '../state';
import { toMoment } from './times';

const HOUR = 3_600_000;
const text = (key: string) => I18n.t(ext(key));

/** Puts the event into the device's calendar. One of which nobody knows the end takes an hour. */
export async function addToCalendar({ name, startTime, endTime, location, rsvpLink }: EventItem): Promise<void> {
  const start = toMoment(startTime);
  if (!start) return;
  const end = toMoment(endTime) ?? new Date(start.getTime() + HOUR);
  const mayAdd = await addEntry({ name: name ?? '', start, end, location: location?.formattedAddress ?? undefined, url: rsvpLink ?? undefined });
  if (mayAdd) return;
  alert(text('calendarPermissionsTitle'), text('calendarPermissionsMessage'), [
    { text: text('calendarPermissionsSettings'), onPress: () => { openSettings().catch(console.warn); } },
    { text: text('calendarPermissionsCancel'), style: 'cancel' },
  ]);
}
