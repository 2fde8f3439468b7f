import { localizeDigits } from '@mavlin/core';
import { uses24HourClock } from '@mavlin/device';
import dayjs, { type Dayjs } from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/** Sets the language of dates. They are English if the texts of that language weren't loaded. */
export function setDateLocale(locale: string): void {
  // An unknown language would leave the previous one in place.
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

/** Content without a date often has the timestamp 0, which is in 1970. */
const isValid = (time: Time): boolean => !!time && dayjs(time).valueOf() > 0;

const formatWith = (format: (time: Dayjs) => string, time: Time): string =>
  isValid(time) ? localizeDigits(format(dayjs(time)), dayjs.locale()) : '';

/** Adds the time zone that some services leave out. */
export const toUtc = <T extends Time>(time: T) =>
  typeof time === 'string' && /T[\d:.]+$/.test(time) ? `${time}Z` : time;

/**
 * "3 days ago", in the user's language. Returns an empty text for an invalid time. A time in the
 * future counts as now, since it means that the phone's clock is slow.
 */
export const fromNow = (time: Time): string =>
  formatWith((date) => (date.isAfter() ? dayjs() : date).fromNow(), toUtc(time));

/** A date in the format of the user's language. Returns an empty text for an invalid time. */
export const formatDate = (time: Time, format: DateFormat): string =>
  formatWith((date) => date.format((formats[dayjs.locale()] ?? dayFirst)[format]), time);

const HOUR_MS = 3_600_000;

/**
 * A time on the last day before an end, for texts such as "until Tuesday". An end in the first hour
 * of Wednesday gives a time on Tuesday.
 */
export const lastDayBefore = (end: string): string =>
  new Date(end).getHours() === 0 ? new Date(Date.parse(end) - HOUR_MS).toISOString() : end;

/** The time of day in the format of the device's clock: "14:30" or "02:30 PM". */
export const formatTime = (time: Time): string =>
  formatWith((date) => date.format(uses24HourClock() ? 'HH:mm' : 'hh:mm A'), time);
