import { windowsZones } from './windowsZones';

const FIELDS = {
  hourCycle: 'h23',
  year: 'numeric',
  month: 'numeric',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
  second: 'numeric',
} as const;

// To make one takes a phone longer than to use it a hundred times.
const formatterCache = new Map<string, Intl.DateTimeFormat>();

/** How far the clocks of a zone are ahead at that instant; they are put forward and back. */
function aheadAt(instant: number, timeZone: string): number {
  const formatter =
    formatterCache.get(timeZone) ?? new Intl.DateTimeFormat('en-US', { ...FIELDS, timeZone });
  formatterCache.set(timeZone, formatter);

  const shown = Object.fromEntries(
    formatter.formatToParts(instant).map(({ type, value }) => [type, Number(value)]),
  ) as Record<keyof typeof FIELDS, number>;
  return (
    Date.UTC(shown.year, shown.month - 1, shown.day, shown.hour, shown.minute, shown.second) -
    instant
  );
}

/** "UTC+02:00" and "UTC+2" as a date text has them: "+02:00". */
function readOffset(zone: string): string | undefined {
  const [, sign, hours = '', minutes = '00'] = /UTC([+-])(\d{1,2})(?::?(\d\d))?/.exec(zone) ?? [];
  return sign && `${sign}${hours.padStart(2, '0')}:${minutes}`;
}

/** What the clocks of a named zone are ahead of UTC when they show that time. */
function offsetOfNamed(shown: number, zone: string): number {
  const name = Object.hasOwn(windowsZones, zone) ? windowsZones[zone]! : zone;
  try {
    // The second look is for the hours around a change of the clocks.
    return aheadAt(shown - aheadAt(shown, name), name);
  } catch {
    // No zone of that name.
    return 0;
  }
}

/**
 * When the clocks of a zone show that time, as "UTC+02:00", "Europe/Zagreb" or "Central European
 * Standard Time" names it. A zone that nobody knows counts as UTC.
 */
export function toInstant(date = '', time = '', zone = ''): string | undefined {
  const offset = readOffset(zone);
  const shown = Date.parse(`${date}T${time.replace(/Z$/, '')}${offset ?? 'Z'}`);
  if (Number.isNaN(shown)) return undefined;

  const isNamed = !offset && !!zone;
  return new Date(isNamed ? shown - offsetOfNamed(shown, zone) : shown).toISOString();
}
