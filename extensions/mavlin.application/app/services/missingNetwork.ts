import { I18n, type AppState } from '@mavlin/core';
import { alert } from '@mavlin/device';
import { findRequested, LOAD_REQUEST, QUIET, type VorsaAction } from '@mavlin/vorsa-io';
import { ext } from '../ext';

const PAUSE_MS = 15_000;
const JUST_MS = 1000;

let isMissing = false;
let isTold = false;
let lastAlert = -Infinity;

/**
 * Whether the last request that has ended could not be sent. A browser also knows it when nothing
 * has been asked for yet, as when a part of the app itself can't be loaded.
 */
export const isNetworkMissing = (): boolean =>
  isMissing || (globalThis.navigator as Navigator | undefined)?.onLine === false;

/**
 * One alert, until an answer has come again: she can read on without a network, and the alert would
 * cover what she reads. Where the network comes and goes there is a pause between two of them.
 */
function alertNoInternet(): void {
  const now = performance.now();
  if (isTold || now - lastAlert < PAUSE_MS) return;
  isTold = true;
  lastAlert = now;
  alert(I18n.t(ext('networkErrorTitle')), I18n.t(ext('networkErrorMessage')));
}

/** Whether an alert about it has only just come: nobody needs to be told twice. */
export const hasJustToldMissingNetwork = (): boolean => performance.now() - lastAlert < JUST_MS;

/** Where there is nothing to show yet, the screen itself says why (`FailedView`). */
function isToldInPlace(state: AppState, { meta }: VorsaAction): boolean {
  const requested = meta?.order && findRequested(state, meta.order);
  return !!requested && !Object.keys(requested).length;
}

/** Learns from every request whether there is a network, and tells the user once when not. */
export function watchNetwork(action: VorsaAction, getState: () => AppState): void {
  const { type, error, meta } = action;
  if (meta?.response) {
    isMissing = false;
    isTold = false;
  }

  if (type !== LOAD_REQUEST || !error) return;

  isMissing = true;
  const isWaitedFor = !meta?.options?.[QUIET];
  if (isWaitedFor && !isToldInPlace(getState(), action)) alertNoInternet();
}
