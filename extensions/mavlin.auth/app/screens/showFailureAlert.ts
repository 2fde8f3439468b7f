import { alert, type AlertButton } from '@mavlin/device';
import { hasNoResponse } from 'mavlin.application';
import { getErrorMessage } from '../services/errors';
import { text } from '../texts';

interface AlertContent {
  /** Shown unless the network is missing. */
  message: string;
  buttons?: readonly AlertButton[];
}

/** Shows an alert for a failed request. Without a network it says so. */
export function showFailureAlert(
  failure: unknown,
  { message, buttons }: AlertContent = { message: text('alertTryAgainMessage') },
): void {
  alert(
    text('alertErrorTitle'),
    hasNoResponse(failure) ? getErrorMessage('NO_CONNECTION') : message,
    buttons,
  );
}
