import { combineReducers } from '@mavlin/reducers';
import { storage, type Item, type Storage } from '@mavlin/vorsa-io';
import {
  cmsCollection,
  type ContentLinks,
  type ContentLists,
  type ContentLocation,
} from 'mavlin.cms';
import { ext } from './ext';

export const EVENTS_SCHEME = ext('events');

export type EventItem = Item<
  ContentLinks & {
    name?: string | null;
    /** Times with their offset: "2026-01-05T14:30:00+01:00". */
    startTime?: string | null;
    endTime?: string | null;
    image?: { url?: string } | null;
    location?: ContentLocation | null;
    /** Where one says whether one comes. */
    rsvpLink?: string | null;
    /** HTML, as the description. */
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
  events: storage(EVENTS_SCHEME),
  latestEvents: cmsCollection(EVENTS_SCHEME),
});
