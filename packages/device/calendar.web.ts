import { appInfo } from './appInfo';
import { randomId } from './randomId';
import { record } from './record';
import type { CalendarEntry } from './types';

const inUtc = (time: Date) => time.toISOString().replace(/[-:]|\.\d+/g, '');
const escapeText = (value = '') => value.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');

/** Writes the entry in the iCalendar format. */
export const toCalendarFile = ({ name, start, end, location, url }: CalendarEntry): string =>
  [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    `PRODID:-//${escapeText(appInfo.name)}//EN`,
    'BEGIN:VEVENT',
    `UID:${randomId()}`,
    `DTSTAMP:${inUtc(new Date())}`,
    `DTSTART:${inUtc(start)}`,
    `DTEND:${inUtc(end)}`,
    `SUMMARY:${escapeText(name)}`,
    ...(location ? [`LOCATION:${escapeText(location)}`] : []),
    ...(url ? [`URL:${url}`] : []),
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ].join('\r\n');

/** Downloads the entry as a file, which the browser opens with the calendar. */
export function addCalendarEntry(entry: CalendarEntry): Promise<boolean> {
  record('calendar', entry);
  const href = URL.createObjectURL(new Blob([toCalendarFile(entry)], { type: 'text/calendar' }));
  Object.assign(document.createElement('a'), {
    href,
    download: `${entry.name || appInfo.name}.ics`,
  }).click();
  // The browser still has to read it.
  setTimeout(() => URL.revokeObjectURL(href), 60_000);

  return Promise.resolve(true);
}
