import type { EventItem } from 'mavlin.events';
import { toInstant } from './toInstant';

/** An event as the proxy gives it: dates as "2026-05-03", times as "18:30:00". */
export interface ProxiedEvent {
  summary?: string;
  /** HTML. */
  description?: string;
  startDate?: string;
  startTime?: string;
  startTimeZone?: string;
  /** Of whole days: the one after the last. */
  endDate?: string;
  endTime?: string;
  endTimeZone?: string;
  allDay?: boolean;
  location?: string;
  geo?: { lat?: number | string; lon?: number | string };
  /** Often the address of a page where one says whether one comes. */
  RSVP?: unknown;
  rsvpLink?: string;
}

const dayBefore = (date: string): string =>
  new Date(Date.parse(date) - 86_400_000).toISOString().slice(0, 10);

function daysOf({ startDate, endDate }: ProxiedEvent): Pick<EventItem, 'startTime' | 'endTime'> {
  const isLonger = !!startDate && !!endDate && Date.parse(endDate) > Date.parse(startDate);
  return { startTime: startDate, endTime: isLonger ? dayBefore(endDate) : startDate };
}

export function adaptEvent(event: ProxiedEvent): Omit<EventItem, 'id' | 'type'> {
  const { summary, description, location, geo, RSVP, rsvpLink = RSVP } = event;
  return {
    name: summary,
    description,
    ...(event.allDay
      ? daysOf(event)
      : {
          startTime: toInstant(event.startDate, event.startTime, event.startTimeZone),
          endTime: toInstant(event.endDate, event.endTime, event.endTimeZone),
        }),
    location: { latitude: geo?.lat, longitude: geo?.lon, formattedAddress: location },
    rsvpLink: typeof rsvpLink === 'string' && /^https?:\/\//i.test(rsvpLink) ? rsvpLink : undefined,
  };
}
