import { I18n } from '@mavlin/core';
import { openExternal } from '@mavlin/device';
import { Toast } from '@mavlin/ui';
import { ext } from '../ext';

/** Hands an address to the app that is meant for it, and says when there is none. */
export function openOtherApp(address: string): void {
  openExternal(address).catch((error: Error) => {
    Toast.showError({ title: I18n.t(ext('unsupportedLinkTitle')), message: error.message });
  });
}
