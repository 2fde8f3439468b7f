import { formatDate as formatDay, formatTime } from 'mavlin.i18n';
import type { EventItem } from '../state';

const PATTERN = /^(\d{4})-(\d\d)-(\d\d)T(\d\d?):(\d\d):(\d\d)(?:.*?(Z|[+-]\d\d)(?::?(\d\d))?)?/;
const WHOLE_DAY = /^\d{4}-\d\d-\d\d$/;

type Times = Pick<EventItem, 'startTime' | 'endTime'>;

/** Whether a date has no time. The event then takes the whole day, and its end is the last day. */
export const isWholeDay = (text: string | null | undefined): boolean => WHOLE_DAY.test(text ?? '');

/**
 * Parses the date of an event. Without an offset it is in the time zone of the device. `Date.parse`
 * would not do, because not all phones parse such texts in the same way.
 */
export function toMoment(text: string | null | undefined): Date | undefined {
  const [, ...parts] = PATTERN.exec(isWholeDay(text) ? `${text}T00:00:00` : (text ?? '')) ?? [];
  if (!parts.length) return undefined;
  const [year = 0, month = 0, day = 0, hour = 0, minute = 0, second = 0] = parts
    .slice(0, 6)
    .map(Number);
  const [offset, offsetMinutes = 0] = parts.slice(6);

  if (!offset) return new Date(year, month - 1, day, hour, minute, second);
  const ahead = offset === 'Z' ? 0 : Number(offset) * 60 + Number(`${offset[0]!}${offsetMinutes}`);

  return new Date(Date.UTC(year, month - 1, day, hour, minute - ahead, second));
}

/** Formats a date in the time zone of the device: "Jan 5 • 14:30", or "Jan 5" for a whole day. */
export function formatDate(text: string | null | undefined): string {
  const moment = toMoment(text);
  if (!moment) return '';

  const day = formatDay(moment, 'shortDay');
  return isWholeDay(text) ? day : `${day} • ${formatTime(moment)}`;
}

/** Formats the start of an event, or the range of whole days that it takes: "Jan 5 – Jan 7". */
export function formatStart({ startTime, endTime }: Times): string {
  const isRange = isWholeDay(startTime) && endTime !== startTime;
  const dates = isRange ? [startTime, endTime] : [startTime];

  return dates.map(formatDate).filter(Boolean).join(' – ');
}

const HOUR = 3_600_000;

/**
 * The start and the end of an event for the calendar. Without an end, or with one before the start,
 * it takes an hour.
 */
export function spanOf({ startTime, endTime }: Times): { start: Date; end: Date } | undefined {
  const start = toMoment(startTime);
  if (!start) return undefined;

  const parsedEnd = toMoment(endTime);
  const end = parsedEnd && parsedEnd >= start ? parsedEnd : undefined;
  if (!isWholeDay(startTime)) return { start, end: end ?? new Date(start.getTime() + HOUR) };

  const lastDay = end ?? start;
  const dayAfter = new Date(lastDay.getFullYear(), lastDay.getMonth(), lastDay.getDate() + 1);
  return { start, end: dayAfter };
}
