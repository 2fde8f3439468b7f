import { I18n } from '@mavlin/core';
import { openExternal } from '@mavlin/device';
import { Toast } from '@mavlin/ui';
import { ext } from '../ext';

/** Opens a URL in the app that handles it, and tells the user if there is none. */
export function openOtherApp(url: string): void {
  openExternal(url).catch((error: Error) => {
    Toast.showError({ title: I18n.t(ext('unsupportedLinkTitle')), message: error.message });
  });
}
