import { alert, type AlertButton } from '@mavlin/device';
import { hasNoResponse } from 'mavlin.application';
import { getErrorMessage } from '../services/errors';
import { text } from '../texts';

interface AlertContent {
  /** What it says unless the network is missing. */
  message: string;
  buttons?: readonly AlertButton[];
}

/** One alert for what has failed: it names the network where that is to blame. */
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
