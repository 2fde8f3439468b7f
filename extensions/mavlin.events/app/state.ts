import { combineReducers } from '@mavlin/reducers';
import { storage, type Item, type Storage } from '@mavlin/vorsa-io';
import {
  cmsCollection,
  type ContentLinks,
  type ContentLists,
  type ContentLocation,
} from 'mavlin.cms';
import { ext } from './ext';

export const EVENTS_SCHEMA = ext('events');

export type EventItem = Item<
  ContentLinks & {
    name?: string | null;
    /** A date with an offset, such as "2026-01-05T14:30:00+01:00". Parse it with `toMoment`. */
    startTime?: string | null;
    endTime?: string | null;
    image?: { url?: string } | null;
    location?: ContentLocation | null;
    /** The URL of a page to register for the event. */
    rsvpLink?: string | null;
    /** HTML, like the description. */
    openingHours?: string | null;
    description?: string | null;
    wheelchairAccessibility?: boolean | null;
  }
>;

export interface EventsState {
  events: Storage;
  latestEvents: ContentLists<EventItem>;
}

declare module '@mavlin/core' {
  interface AppState {
    'mavlin.events': EventsState;
  }
}

export const reducer = combineReducers<EventsState>({
  events: storage(EVENTS_SCHEMA),
  latestEvents: cmsCollection(EVENTS_SCHEMA),
});
