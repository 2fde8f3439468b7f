import type { UnknownAction } from '@mavlin/core';
import { createAction } from '@reduxjs/toolkit';
import { ext } from '../ext';

/** Whether an item is ticked, by its index in the checklist. */
export type ItemStatuses = Readonly<Record<string, boolean>>;
export type StatusesByChecklist = Readonly<Record<string, ItemStatuses>>;

/** The ticks by checklist id, together with two lists of shortcut ids. */
export interface ChecklistStatuses {
  readonly [checklistId: string]: ItemStatuses | readonly string[] | undefined;
  readonly startedChecklists?: readonly string[];
  readonly submittedChecklists?: readonly string[];
}

export const setChecklistStatuses = createAction(
  ext('SET_CHECKLIST_STATUSES'),
  (statuses: StatusesByChecklist, shortcutId: string) => ({ payload: { statuses, shortcutId } }),
);

export const submitChecklist = createAction(ext('SUBMIT_CHECKLIST'), (shortcutId: string) => ({
  payload: { shortcutId },
}));

const withId = (ids: readonly string[] = [], id: string) => (ids.includes(id) ? ids : [...ids, id]);
const INITIAL_STATE: ChecklistStatuses = {};

export function checklistStatuses(
  state: ChecklistStatuses = INITIAL_STATE,
  action: UnknownAction,
): ChecklistStatuses {
  if (setChecklistStatuses.match(action)) {
    const { statuses, shortcutId } = action.payload;
    return {
      ...state,
      ...statuses,
      startedChecklists: withId(state.startedChecklists, shortcutId),
    };
  }

  if (submitChecklist.match(action)) {
    const { shortcutId } = action.payload;
    return { ...state, submittedChecklists: withId(state.submittedChecklists, shortcutId) };
  }

  return state;
}
