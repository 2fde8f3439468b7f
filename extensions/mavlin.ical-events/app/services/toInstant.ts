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
const clocks = new Map<string, Intl.DateTimeFormat>();

/** How far the clocks of a zone are ahead at that instant; they are put forward and back. */
function aheadAt(instant: number, timeZone: string): number {
  const clock = clocks.get(timeZone) ?? new Intl.DateTimeFormat('en-US', { ...FIELDS, timeZone });
  clocks.set(timeZone, clock);
  const shown = Object.fromEntries(
    clock.formatToParts(instant).map(({ type, value }) => [type, Number(value)]),
  ) as Record<keyof typeof FIELDS, number>;
  return (
    Date.UTC(shown.year, shown.month - 1, shown.day, shown.hour, shown.minute, shown.second) -
    instant
  );
}

/**
 * When the clocks of a zone show that time, as "UTC+02:00" or "Europe/Zagreb" names it. A zone that
 * nobody knows counts as UTC.
 */
export function toInstant(date = '', time = '', zone = ''): string | undefined {
  const offset = /UTC([+-]\d\d:\d\d)/.exec(zone)?.[1] ?? 'Z';
  const shown = Date.parse(`${date}T${time.replace(/Z$/, '')}${offset}`);
  if (Number.isNaN(shown)) return undefined;
  let instant = shown;
  try {
    // The second look is for the hours around a change of the clocks.
    if (offset === 'Z' && zone) instant = shown - aheadAt(shown - aheadAt(shown, zone), zone);
  } catch {
    // No zone of that name.
  }

  return new Date(instant).toISOString();
}
