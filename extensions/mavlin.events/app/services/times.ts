import { formatDate as formatDay, formatTime } from 'mavlin.i18n';

const PATTERN = /^(\d{4})-(\d\d)-(\d\d)T(\d\d?):(\d\d):(\d\d)(?:.*?(Z|[+-]\d\d)(?::?(\d\d))?)?/;

/** The instant that an event's time means. Without an offset it is the device's own time; not every phone reads such texts alike. */
export function toMoment(text: string | null | undefined): Date | undefined {
  const [, ...parts] = PATTERN.exec(text ?? '') ?? [];
  if (!parts.length) return undefined;
  const [year = 0, month = 0, day = 0, hour = 0, minute = 0, second = 0] = parts.slice(0, 6).map(Number);
  const [offset, offsetMinutes = 0] = parts.slice(6);
  if (!offset) return new Date(year, month - 1, day, hour, minute, second);
  const ahead = offset === 'Z' ? 0 : Number(offset) * 60 + Number(`${offset[0]!}${offsetMinutes}`);
  return new Date(Date.UTC(year, month - 1, day, hour, minute - ahead, second));
}

/** "Jan 5 • 14:30", in the device's time zone. */
export function formatDate(text: string | null | undefined): string {
  const moment = toMoment(text);
  return moment ? `${formatDay(moment, 'shortDay')} • ${formatTime(moment)}` : '';
}
