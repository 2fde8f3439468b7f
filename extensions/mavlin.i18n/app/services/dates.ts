import { inNumerals } from '@mavlin/core';
import { uses24HourClock } from '@mavlin/device';
import dayjs, { type Dayjs } from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/**
 * The words for dates come with each language's texts; when those could not be loaded, dates too
 * are English.
 */
export function setDateLocale(locale: string): void {
  dayjs.locale('en');
  dayjs.locale(locale);
}

/** "Mar 5", "March 5", "Friday, March 5", "March 5, 2027". */
export type DateFormat = 'shortDay' | 'day' | 'weekday' | 'date';

type Formats = Readonly<Record<DateFormat, string>>;

const dayFirst: Formats = {
  shortDay: 'D MMM',
  day: 'D MMMM',
  weekday: 'dddd D MMMM',
  date: 'D MMMM YYYY',
};

const dayFirstWithDe: Formats = {
  shortDay: 'D MMM',
  day: 'D [de] MMMM',
  weekday: 'dddd, D [de] MMMM',
  date: 'D [de] MMMM [de] YYYY',
};

const formats: Readonly<Record<string, Formats>> = {
  en: { shortDay: 'MMM D', day: 'MMMM D', weekday: 'dddd, MMMM D', date: 'MMMM D, YYYY' },
  es: dayFirstWithDe,
  pt: dayFirstWithDe,
};

type Time = string | number | Date | null | undefined;

/** Whether it is a time at all: content without one often says 1970. */
const isTime = (time: Time): boolean => !!time && dayjs(time).valueOf() > 0;

const write = (time: Time, inWords: (time: Dayjs) => string): string =>
  isTime(time) ? inNumerals(inWords(dayjs(time)), dayjs.locale()) : '';

// Feeds mean UTC, and some don't say so.
const inUtc = (time: Time): Time =>
  typeof time === 'string' && /T[\d:.]+$/.test(time) ? `${time}Z` : time;

/**
 * "3 days ago", in the user's language; nothing for what is no time. Where the phone's clock is slow,
 * what is new seems to lie ahead.
 */
export const fromNow = (time: Time): string =>
  write(inUtc(time), (then) => (then.isAfter() ? dayjs() : then).fromNow());

/** A day as the user's language writes it; nothing for what is no time. */
export const formatDate = (time: Time, format: DateFormat): string =>
  write(time, (then) => then.format((formats[dayjs.locale()] ?? dayFirst)[format]));

const HOUR_MS = 3_600_000;

/**
 * The last day before an end. What ends in the first hour of a day ends with the day before: nobody
 * means the midnight by "until Wednesday".
 */
export const lastDayBefore = (end: string): string =>
  new Date(end).getHours() === 0 ? new Date(Date.parse(end) - HOUR_MS).toISOString() : end;

/** The time of day as the device's clock shows it: "14:30" or "02:30 PM". */
export const formatTime = (time: Time): string =>
  write(time, (then) => then.format(uses24HourClock() ? 'HH:mm' : 'hh:mm A'));
