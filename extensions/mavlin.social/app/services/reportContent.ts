import type { AppState, Thunk } from '@mavlin/core';
import { alert, randomId } from '@mavlin/device';
import { create, find, QUIET } from '@mavlin/vorsa-io';
import { doOnce } from 'mavlin.application';
import { ext } from '../ext';
import { getWallSettings } from '../state';
import { text } from '../texts';
import { showWallFailure } from './failureToasts';

export interface Report {
  readonly kind: 'status' | 'member';
  /** Of the status, or the legacy id of the member. */
  readonly id: number;
  readonly reason?: 'spam' | 'inappropriate' | 'abuse';
}

/** Whether anybody would read a report. Where nobody does, none may be offered. */
export const canReport = (state: AppState): boolean => !!getWallSettings(state).reportUrl;

const thank = (): void => {
  alert(text('reportSuccessTitle'), text('reportSuccessMessage'));
};

/** Sends a report. When its response gets lost, the service is asked whether it holds this one. */
const sendReport =
  ({ kind, id, reason }: Report): Thunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const { reportUrl } = getWallSettings(getState());
    const schema = ext('reports');
    const reportId = randomId();

    const send = () => {
      const report = { id: reportId, kind, contentId: String(id), reason };
      return dispatch(create({ schema, request: { endpoint: reportUrl } }, report));
    };

    const findResult = async () => {
      const request = { endpoint: `${reportUrl}/${reportId}` };
      const { payload } = await dispatch(find({ schema, request }, '', {}, { [QUIET]: true }));
      return [payload.data].flat().find((report) => report?.id === reportId);
    };

    return doOnce<unknown>({ send, findResult });
  };

/** Tells those who look after the app, and thanks only once the report has arrived. */
export const reportContent =
  (report: Report): Thunk<Promise<void>> =>
  (dispatch) =>
    dispatch(sendReport(report)).then(thank, showWallFailure);
