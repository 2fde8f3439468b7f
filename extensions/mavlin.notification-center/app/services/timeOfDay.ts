import dayjs from 'dayjs';

/**
 * A time of day is kept as the moment at which it was chosen: "2026-03-05T08:00:00+01:00". Only its
 * hour and minute count, and as they are written: what was set to eight in winter is eight in
 * summer, too.
 */
export const toTimeText = (time: Date): string => dayjs(time).second(0).format();

export const atHour = (hour: number): string =>
  `2020-01-01T${String(hour).padStart(2, '0')}:00:00Z`;

/** That time on a day, by default today. */
export function timeOnDay(text: string, day = new Date()): Date {
  const [, hour = 0, minute = 0] = (/T(\d\d):(\d\d)/.exec(text) ?? []).map(Number);
  return new Date(day.getFullYear(), day.getMonth(), day.getDate(), hour, minute);
}

const HOURS = Array.from({ length: 24 }, (_none, hour) => hour);

/** The usual hour, or the first one after it at which none of the other times is. */
export function freeHour(usual: string, others: readonly string[]): string {
  const taken = others.map((text) => timeOnDay(text).getTime());
  const first = timeOnDay(usual).getHours();
  const hours = HOURS.map((later) => atHour((first + later) % 24));

  return hours.find((hour) => !taken.includes(timeOnDay(hour).getTime())) ?? usual;
}

/** A time that has passed comes again on the next day. */
export const nextOccurrence = (time: Date, now = new Date()): Date =>
  time >= now
    ? time
    : new Date(
        time.getFullYear(),
        time.getMonth(),
        time.getDate() + 1,
        time.getHours(),
        time.getMinutes(),
        time.getSeconds(),
      );
