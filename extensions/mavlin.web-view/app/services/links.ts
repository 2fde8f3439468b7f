import { I18n } from '@mavlin/core';
import { Toast } from '@mavlin/ui';
import { getShortcut, isShortcutVisible, type Shortcut } from 'mavlin.application';
import { openOverApp } from 'mavlin.navigation';
import { getStore } from 'mavlin.redux';
import { ext } from '../ext';
import { openOtherApp } from './openOtherApp';
import { openURL } from './openURL';

const FOR_OTHER_APPS = /^(tel|mailto|maps|geo|sms):/i;
const isPage = (address: string): boolean => /^https?:/i.test(address);

/**
 * Whether an address may be shown as a page. The others would read the phone's files, run in the
 * page's name, or lead nowhere.
 */
export const isAllowed = (address: string): boolean =>
  !/^\s*(blob|javascript|file|content):/i.test(address);

/** The entry of the app that an address leads to: the one whose id stands behind its "#". */
function findEntry(address: string): Shortcut | undefined {
  const id = /#([0-9a-f]{24})$/.exec(address)?.[1];
  const state = getStore()?.getState();
  return id && state && isShortcutVisible(state, id) ? getShortcut(state, id) : undefined;
}

/**
 * Opens a link of the app's own texts: an entry of the app, a page inside the app, mail, phone and
 * maps in the app that is meant for them.
 */
export function openLink(address: string): void {
  const entry = findEntry(address);
  if (entry) openOverApp(entry);
  else if (isPage(address)) openURL(address, '', true, false, { startInLoadingState: true });
  else openOtherApp(address);
}

/** Nobody presses links faster. A page that asks thousands of times at once would freeze the app. */
const PAUSE_MS = 500;
let lastTime = -PAUSE_MS;

/** Whether the page in the browser may go there itself; mail, phone and maps are for other apps. */
export function mayLoad({ url }: { url: string }): boolean {
  const isForOtherApp = FOR_OTHER_APPS.test(url);
  if (!isForOtherApp && isAllowed(url)) return true;

  const time = performance.now();
  if (time - lastTime < PAUSE_MS) return false;
  lastTime = time;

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
