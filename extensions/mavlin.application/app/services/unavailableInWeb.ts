import { isWeb } from '@mavlin/core';
import { Toast } from '@mavlin/ui';

export const resolveUnavailableText = (subject: string): string =>
  `${subject} currently unavailable in Web Preview. For better preview experience download the Previsto app.`;

type Handler = (...args: never[]) => unknown;

/**
 * Replaces a handler in the web preview by one that says that the feature is unavailable. Without a
 * handler it says so at once. Elsewhere it returns the handler as it is.
 */
export function unavailableInWeb<H extends Handler | undefined = undefined>(
  handler?: H,
  message = resolveUnavailableText('This feature is'),
): H | (() => void) {
  if (!isWeb) return handler as H;
  const showUnavailable = () => {
    Toast.showInfo({ title: 'Feature currently unavailable', message });
  };

  if (!handler) showUnavailable();
  return showUnavailable;
}
