import { I18n } from '@mavlin/core';
import { alert, canOpenExternal, openExternal } from '@mavlin/device';
import { ext } from '../ext';

/**
 * Shows what a code says and offers to open it, as far as it is an address. `onAnswer` comes after
 * either answer.
 */
export function askWhetherToOpen(text: string, onAnswer: () => void): void {
  const cancel = {
    text: I18n.t(ext('cancelButtonLabel')),
    style: 'cancel',
    onPress: onAnswer,
  } as const;

  const open = {
    text: I18n.t(ext('openButtonLabel')),
    onPress: () => {
      onAnswer();
      openExternal(text).catch(console.warn);
    },
  };

  const title = I18n.t(ext('codeScannedTitle'));
  if (canOpenExternal(text)) {
    alert(title, I18n.t(ext('codeScannedMessage'), { url: text }), [cancel, open]);
  } else {
    alert(title, I18n.t(ext('codeMissingUrlMessage')), [cancel]);
  }
}
