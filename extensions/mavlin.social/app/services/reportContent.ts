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
  /** The id of the status, or the legacy id of the member. */
  readonly id: number;
  readonly reason?: 'spam' | 'inappropriate' | 'abuse';
}

/** Whether the app has a service for reports. Without one the button must not be shown. */
export const canReport = (state: AppState): boolean => !!getWallSettings(state).reportUrl;

const showThanks = (): void => {
  alert(text('reportSuccessTitle'), text('reportSuccessMessage'));
};

/**
 * Sends a report. If the response gets lost, checks whether the service has received the report.
 */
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

/**
 * Reports a status or member to the app's administrators, and thanks the user once the report has
 * arrived.
 */
export const reportContent =
  (report: Report): Thunk<Promise<void>> =>
  (dispatch) =>
    dispatch(sendReport(report)).then(showThanks, showWallFailure);
