import { I18n } from '@mavlin/core';
import { formatDate, formatTime, lastDayBefore } from 'mavlin.i18n';
import { ext } from '../ext';

const YEAR_MS = 365 * 24 * 3600 * 1000;

/** Without the year for a time that is less than a year away. */
const formatDay = (time: string): string =>
  formatDate(time, Math.abs(Date.parse(time) - Date.now()) < YEAR_MS ? 'weekday' : 'date');

/** "Tuesday, January 5 • 14:30" */
export const formatDealDate = (time: string): string => `${formatDay(time)} • ${formatTime(time)}`;

/** An end in the first hour of a day means the end of the previous day, so that day is shown. */
export function formatValidUntil(time: string): string {
  const lastDay = lastDayBefore(time);
  const weekdayAndDate = formatDay(lastDay);

  return lastDay === time
    ? I18n.t(ext('validUntilLabelWithTime'), { weekdayAndDate, time: formatTime(time) })
    : I18n.t(ext('validUntilLabelWithoutTime'), { weekdayAndDate });
}
