import { Toast } from '@mavlin/ui';
import { getFailureText } from './failures';
import { hasJustAlertedMissingNetwork } from './missingNetwork';

/** For a failed action of the user. `reason` is shown unless the network is missing. */
export function showFailureToast(failure?: unknown, reason?: string): void {
  Toast.showError({ title: getFailureText(failure, reason) });
}

/** For a failed refresh, when the screen still shows the old content. */
export function showRefreshFailureToast(failure?: unknown): void {
  if (!hasJustAlertedMissingNetwork()) showFailureToast(failure);
}
