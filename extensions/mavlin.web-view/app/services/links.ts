import { I18n } from '@mavlin/core';
import { Toast } from '@mavlin/ui';
import { getShortcut, isShortcutVisible, type Shortcut } from 'mavlin.application';
import { openShortcutOverApp } from 'mavlin.navigation';
import { getStore } from 'mavlin.redux';
import { ext } from '../ext';
import { openOtherApp } from './openOtherApp';
import { openURL } from './openURL';

const FOR_OTHER_APPS = /^(tel|mailto|maps|geo|sms):/i;
const isWebPage = (url: string): boolean => /^https?:/i.test(url);

/**
 * Whether a URL may be loaded as a page. The excluded schemes read the phone's files, run scripts
 * in the current page, or lead nowhere.
 */
export const isAllowed = (url: string): boolean =>
  !/^\s*(blob|javascript|file|content):/i.test(url);

/** The shortcut whose id is the URL's fragment, if the user can see it. */
function findLinkedShortcut(url: string): Shortcut | undefined {
  const id = /#([0-9a-f]{24})$/.exec(url)?.[1];
  const state = getStore()?.getState();
  return id && state && isShortcutVisible(state, id) ? getShortcut(state, id) : undefined;
}

/**
 * Opens a link of any kind: shortcuts and web pages inside the app; mail, phone and map links in
 * the apps for them.
 */
export function openLink(url: string): void {
  const shortcut = findLinkedShortcut(url);
  if (shortcut) openShortcutOverApp(shortcut);
  else if (isWebPage(url)) openURL(url, '', true, false, { startInLoadingState: true });
  else openOtherApp(url);
}

/**
 * A page's script could request thousands of links at once, and opening them all would freeze the
 * app. Nobody taps faster than this.
 */
const MIN_INTERVAL_MS = 500;
let lastOpenedAt = -MIN_INTERVAL_MS;

/**
 * Whether the web view may load a URL itself. Mail, phone and map links are opened in other apps
 * instead.
 */
export function shouldStartLoad({ url }: { url: string }): boolean {
  const isForOtherApp = FOR_OTHER_APPS.test(url);
  if (!isForOtherApp && isAllowed(url)) return true;

  const now = performance.now();
  if (now - lastOpenedAt < MIN_INTERVAL_MS) return false;
  lastOpenedAt = now;

  if (isForOtherApp) {
    openOtherApp(url);
  } else {
    Toast.showInfo({
      title: I18n.t(ext('unsupportedLinkTitle')),
      message: I18n.t(ext('unsupportedLinkMessage')),
    });
  }

  return false;
}
