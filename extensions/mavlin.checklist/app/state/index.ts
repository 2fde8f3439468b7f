import type { AppState, Thunk } from '@mavlin/core';
import { combineReducers } from '@mavlin/reducers';
import { storage, type Collection, type Item, type Storage } from '@mavlin/vorsa-io';
import { cmsCollection } from 'mavlin.cms';
import { ext } from '../ext';
import {
  checklistStatuses,
  setChecklistStatuses,
  type ChecklistStatuses,
  type ItemStatuses,
  type StatusesByChecklist,
} from './checklistStatuses';

export * from './checklistStatuses';

export const CHECKLISTS_SCHEMA = ext('checklists');

export type ChecklistRecord = Item<{
  title?: string | null;
  /** HTML, as is each item. */
  description?: string | null;
  checklistItems?: readonly string[] | null;
}>;

export interface ChecklistState {
  allChecklists: Readonly<Record<string, Collection>>;
  checklists: Storage;
  checklistStatuses: ChecklistStatuses;
}

declare module '@mavlin/core' {
  interface AppState {
    'mavlin.checklist': ChecklistState;
  }
}

export const reducer = combineReducers<ChecklistState>({
  allChecklists: cmsCollection(CHECKLISTS_SCHEMA),
  checklists: storage(CHECKLISTS_SCHEMA),
  checklistStatuses,
});

const NONE: readonly string[] = [];

export const getChecklists = (state: AppState) => state[ext()].allChecklists;
export const getChecklistStatuses = (state: AppState) => state[ext()].checklistStatuses;

export const getSubmittedChecklists = (state: AppState) =>
  getChecklistStatuses(state).submittedChecklists ?? NONE;

/**
 * Merges the changed ticks into the stored ones, which another screen may have changed meanwhile.
 */
export const saveChanges =
  (changes: StatusesByChecklist, shortcutId: string): Thunk =>
  (dispatch, getState) => {
    const stored = getChecklistStatuses(getState());
    const statuses = Object.fromEntries(
      Object.entries(changes).map(([id, items]) => [
        id,
        { ...(stored[id] as ItemStatuses | undefined), ...items },
      ]),
    );
    dispatch(setChecklistStatuses(statuses, shortcutId));
  };
