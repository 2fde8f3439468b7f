import type { AppState, UnknownAction } from '@mavlin/core';
import { createAction } from '@reduxjs/toolkit';
import { ext } from '../ext';

export interface JourneyNotification {
  /** In minutes from the start of the journey. */
  readonly delay: number;
  readonly title?: string;
  readonly body?: string;
  /** JSON: what a tap on it does. */
  readonly action?: string;
}

/** A series of notifications that starts with an event. */
export interface Journey {
  readonly id: string;
  readonly active?: boolean;
  /** The event that cancels the journey as long as nothing has been shown. */
  readonly trigger?: { readonly value?: string };
  readonly notifications?: readonly JourneyNotification[];
}

export interface StartedJourney extends Journey {
  readonly startedAt: number;
  readonly estimatedEndsAt: string;
}

type Journeys = Readonly<Record<string, StartedJourney>>;

export const saveJourney = createAction(ext('SAVE_JOURNEY'), (journey: StartedJourney) => ({
  payload: { [journey.id]: journey },
}));

export const cancelJourney = createAction(ext('CANCEL_JOURNEY'), (triggerId: string) => ({
  payload: { triggerId },
}));

export function notificationJourneys(state: Journeys = {}, action: UnknownAction): Journeys {
  if (saveJourney.match(action)) return { ...state, ...action.payload };
  if (!cancelJourney.match(action)) return state;
  const { [action.payload.triggerId]: _cancelled, ...others } = state;
  return others;
}

export const isJourneyActive = ({ estimatedEndsAt }: StartedJourney): boolean =>
  Date.now() < Date.parse(estimatedEndsAt);

export const getActiveJourneys = (state: AppState): readonly StartedJourney[] =>
  Object.values(state[ext()].notificationJourneys).filter(isJourneyActive);
