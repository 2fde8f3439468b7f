import type { UnknownAction } from '@mavlin/core';
import { ext } from '../ext';

/** Which items are ticked, by their place in the checklist. */
export type ItemStatuses = Readonly<Record<string, boolean>>;
export type Statuses = Readonly<Record<string, ItemStatuses>>;

/** The user's progress by checklist id, beside two lists of shortcut ids. */
export interface ChecklistStatuses {
  readonly [checklistId: string]: ItemStatuses | readonly string[] | undefined;
  readonly startedChecklists?: readonly string[];
  readonly submittedChecklists?: readonly string[];
}

export const SET_CHECKLIST_STATUSES = ext('SET_CHECKLIST_STATUSES');
export const SUBMIT_CHECKLIST = ext('SUBMIT_CHECKLIST');

export const setChecklistStatuses = (statuses: Statuses, shortcutId: string) => ({
  type: SET_CHECKLIST_STATUSES,
  payload: { statuses, shortcutId },
});

export const submitChecklist = (shortcutId: string) => ({
  type: SUBMIT_CHECKLIST,
  payload: { shortcutId },
});

const withId = (ids: readonly string[] = [], id: string) => (ids.includes(id) ? ids : [...ids, id]);
const NONE: ChecklistStatuses = {};

export function checklistStatuses(
  state: ChecklistStatuses = NONE,
  action: UnknownAction,
): ChecklistStatuses {
  switch (action.type) {
    case SET_CHECKLIST_STATUSES: {
      const { statuses, shortcutId } = action['payload'] as ReturnType<
        typeof setChecklistStatuses
      >['payload'];
      return {
        ...state,
        ...statuses,
        startedChecklists: withId(state.startedChecklists, shortcutId),
      };
    }
    case SUBMIT_CHECKLIST: {
      const { shortcutId } = action['payload'] as ReturnType<typeof submitChecklist>['payload'];
      return { ...state, submittedChecklists: withId(state.submittedChecklists, shortcutId) };
    }
    default:
      return state;
  }
}
