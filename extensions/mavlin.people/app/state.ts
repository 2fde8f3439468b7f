import type { AppState } from '@mavlin/core';
import { combineReducers } from '@mavlin/reducers';
import { storage, type Collection, type Item, type Storage } from '@mavlin/vorsa-io';
import { cmsCollection } from 'mavlin.cms';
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
  /** Every person that any list has brought. */
  people: Storage;
  /** The lists, by what they answer. */
  allPeople: Readonly<Record<string, Collection>>;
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

export const getAllPeople = (state: AppState) => state[ext()].allPeople;
