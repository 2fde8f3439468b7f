import { formatDate as formatDay, formatTime } from 'mavlin.i18n';
import type { EventItem } from '../state';

const PATTERN = /^(\d{4})-(\d\d)-(\d\d)T(\d\d?):(\d\d):(\d\d)(?:.*?(Z|[+-]\d\d)(?::?(\d\d))?)?/;
const WHOLE_DAY = /^\d{4}-\d\d-\d\d$/;

type Times = Pick<EventItem, 'startTime' | 'endTime'>;

/** A day without a time of day means all of it; then the end names the last day. */
export const isWholeDay = (text: string | null | undefined): boolean => WHOLE_DAY.test(text ?? '');

/**
 * The instant that an event's time means. Without an offset it is the device's own time; not every
 * phone reads such texts alike.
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

/** "Jan 5 • 14:30", in the device's time zone; "Jan 5" for a whole day. */
export function formatDate(text: string | null | undefined): string {
  const moment = toMoment(text);
  if (!moment) return '';
  return isWholeDay(text)
    ? formatDay(moment, 'shortDay')
    : `${formatDay(moment, 'shortDay')} • ${formatTime(moment)}`;
}

/** When an event begins, or all the days that it takes: "Jan 5 – Jan 7". */
export const formatStart = ({ startTime, endTime }: Times): string =>
  [startTime, ...(isWholeDay(startTime) && endTime !== startTime ? [endTime] : [])]
    .map(formatDate)
    .filter(Boolean)
    .join(' – ');

const HOUR = 3_600_000;

/**
 * What an event takes of a calendar: an hour, when nobody knows its end. An end before the beginning
 * is none.
 */
export function spanOf({ startTime, endTime }: Times): { start: Date; end: Date } | undefined {
  const start = toMoment(startTime);
  if (!start) return undefined;
  const given = toMoment(endTime);
  const end = given && given >= start ? given : undefined;
  if (!isWholeDay(startTime)) return { start, end: end ?? new Date(start.getTime() + HOUR) };
  const last = end ?? start;
  return { start, end: new Date(last.getFullYear(), last.getMonth(), last.getDate() + 1) };
}
