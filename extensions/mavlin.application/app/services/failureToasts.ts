import { Toast } from '@mavlin/ui';
import { getFailureText } from './failures';
import { hasJustToldMissingNetwork } from './missingNetwork';

/** For who has asked for something and did not get it. `reason` is what else the caller knows. */
export function showFailureToast(failure?: unknown, reason?: string): void {
  Toast.showError({ title: getFailureText(failure, reason) });
}

/** For who has asked for something anew, and still sees what was there before. */
export function showRefreshFailureToast(failure?: unknown): void {
  if (!hasJustToldMissingNetwork()) showFailureToast(failure);
}
