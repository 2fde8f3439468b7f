import { Toast } from '@mavlin/ui';
import { getFailureText } from './failures';
import { isMissingNetworkTold } from './missingNetwork';

/** For who has asked for something anew, and still sees what was there before. */
export function tellFailedRefresh(failure?: unknown): void {
  if (!isMissingNetworkTold()) Toast.showError({ title: getFailureText(failure) });
}
