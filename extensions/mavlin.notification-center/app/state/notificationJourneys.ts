import type { AppState, UnknownAction } from '@mavlin/core';
import { ext } from '../ext';

const SAVE_JOURNEY = ext('SAVE_JOURNEY');
const CANCEL_JOURNEY = ext('CANCEL_JOURNEY');

export interface JourneyNotification {
  /** In minutes from the beginning. */
  readonly delay: number;
  readonly title?: string;
  readonly body?: string;
  /** JSON: what a press on it does. */
  readonly action?: string;
}

/** A row of notifications that an event sets off. */
export interface Journey {
  readonly id: string;
  readonly active?: boolean;
  /** By its value it is cancelled while nothing has been shown yet. */
  readonly trigger?: { readonly value?: string };
  readonly notifications?: readonly JourneyNotification[];
}

export interface StartedJourney extends Journey {
  readonly startedAt: number;
  readonly estimatedEndsAt: string;
}

type Journeys = Readonly<Record<string, StartedJourney>>;

export const saveJourney = (journey: StartedJourney) => ({
  type: SAVE_JOURNEY,
  payload: { [journey.id]: journey },
});

export const cancelJourney = (triggerId: string) => ({
  type: CANCEL_JOURNEY,
  payload: { triggerId },
});

export function notificationJourneys(
  state: Journeys = {},
  { type, payload }: UnknownAction,
): Journeys {
  if (type === SAVE_JOURNEY) return { ...state, ...(payload as Journeys) };
  if (type !== CANCEL_JOURNEY) return state;
  const { [(payload as { triggerId: string }).triggerId]: _cancelled, ...others } = state;
  return others;
}

export const isJourneyActive = ({ estimatedEndsAt }: StartedJourney): boolean =>
  Date.now() < Date.parse(estimatedEndsAt);

export const getActiveJourneys = (state: AppState): readonly StartedJourney[] =>
  Object.values(state[ext()].notificationJourneys).filter(isJourneyActive);
