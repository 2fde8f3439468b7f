import type { UnknownAction } from '@mavlin/core';
import { CLEAR_SCREEN_STATE, SET_SCREEN_STATE } from './constants';

/** The state of a list screen, kept while the app runs and shared by all its instances. */
export interface ScreenState {
  selectedCategoryId?: string;
  sortField?: string;
  sortOrder?: string;
  /** The search of a single visit, which is stored under an id of its own: see `visitId`. */
  searchText?: string;
}

export type ScreenStates = Readonly<Record<string, ScreenState | undefined>>;

export const setScreenState = (screenId: string, state: ScreenState) => ({
  type: SET_SCREEN_STATE,
  screenId,
  screenState: state,
});

export const clearScreenState = (screenId: string) => ({ type: CLEAR_SCREEN_STATE, screenId });

const NONE: ScreenStates = {};

export function screenState(state: ScreenStates = NONE, action: UnknownAction): ScreenStates {
  if (action.type !== SET_SCREEN_STATE && action.type !== CLEAR_SCREEN_STATE) return state;
  const { screenId } = action as Partial<ReturnType<typeof setScreenState>>;
  if (screenId === undefined) {
    throw new Error(`Invalid action of type '${action.type}': invalid screenId.`);
  }

  return { ...state, [screenId]: action['screenState'] as ScreenState | undefined };
}
