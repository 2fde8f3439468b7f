import type { AppState, Thunk } from '@mavlin/core';
import { alert } from '@mavlin/device';
import { create } from '@mavlin/vorsa-io';
import { ext } from '../ext';
import { getWallSettings } from '../state';
import { text } from '../texts';
import { tellFailure } from './tellFailure';

export interface Report {
  readonly kind: 'status' | 'member';
  /** Of the status, or the legacy id of the member. */
  readonly id: number;
  readonly reason?: 'spam' | 'inappropriate' | 'abuse';
}

/** Whether anybody would read a report. Where nobody does, none may be offered. */
export const canReport = (state: AppState): boolean => !!getWallSettings(state).reportAddress;

const thank = (): void => {
  alert(text('reportSuccessTitle'), text('reportSuccessMessage'));
};

/** Tells those who look after the app, and thanks only once the report has arrived. */
export const reportContent =
  ({ kind, id, reason }: Report): Thunk<Promise<void>> =>
  (dispatch, getState) => {
    const endpoint = getWallSettings(getState()).reportAddress;
    const report = create(
      { schema: ext('reports'), request: { endpoint } },
      { kind, contentId: String(id), reason },
    );

    return dispatch(report).then(thank, tellFailure);
  };
