import { combineReducers } from '@mavlin/reducers';
import { storage, type Item, type Storage } from '@mavlin/vorsa-io';
import { cmsCollection, type ContentLists } from 'mavlin.cms';
import { ext } from './ext';

export const PEOPLE_SCHEMA = ext('People');

export type Person = Item<{
  firstName?: string;
  lastName?: string;
  profession?: string;
  /** HTML. */
  biography?: string;
  image?: { url?: string } | null;
  phone?: string;
  email?: string;
  websiteUrl?: string;
  twitterPageUrl?: string;
  linkedinProfileUrl?: string;
  facebookProfileUrl?: string;
}>;

export const fullNameOf = ({ firstName = '', lastName = '' }: Person): string =>
  `${firstName} ${lastName}`.trim();

export interface PeopleState {
  /** All loaded people. */
  people: Storage;
  allPeople: ContentLists<Person>;
}

declare module '@mavlin/core' {
  interface AppState {
    'mavlin.people': PeopleState;
  }
}

export const reducer = combineReducers<PeopleState>({
  people: storage(PEOPLE_SCHEMA),
  allPeople: cmsCollection(PEOPLE_SCHEMA),
});
