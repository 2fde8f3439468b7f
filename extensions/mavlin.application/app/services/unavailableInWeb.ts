import { isWeb } from '@mavlin/core';
import { Toast } from '@mavlin/ui';

export const resolveUnavailableText = (subject: string): string =>
  `${subject} currently unavailable in Web Preview. For better preview experience download the Previsto app.`;

type Handler = (...args: never[]) => unknown;

/**
 * Guards what the web preview can't do. Elsewhere it gives back the handler as it is, or nothing
 * for none.
 */
export function unavailableInWeb<H extends Handler | undefined = undefined>(
  handler?: H,
  message = resolveUnavailableText('This feature is'),
): H | (() => void) {
  if (!isWeb) return handler as H;
  const tell = () => {
    Toast.showInfo({ title: 'Feature currently unavailable', message });
  };

  if (!handler) tell();
  return tell;
}
