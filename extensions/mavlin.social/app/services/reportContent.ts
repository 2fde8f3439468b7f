import type { AppState, Thunk } from '@mavlin/core';
import { create } from '@mavlin/vorsa-io';
import { ext } from '../ext';
import { getWallSettings } from '../state';

export interface Report {
  readonly kind: 'status' | 'member';
  /** Of the status, or the legacy id of the member. */
  readonly id: number;
  readonly reason?: 'spam' | 'inappropriate' | 'abuse';
}

/** Whether anybody would read a report. Where nobody does, none may be offered. */
export const canReport = (state: AppState): boolean => !!getWallSettings(state).reportAddress;

/** Tells those who look after the app. Rejects when they have not been told. */
export const reportContent =
  ({ kind, id, reason }: Report): Thunk<Promise<unknown>> =>
  (dispatch, getState) =>
    dispatch(
      create(
        {
          schema: ext('reports'),
          request: { endpoint: getWallSettings(getState()).reportAddress },
        },
        { kind, contentId: String(id), reason },
      ),
    );
