import { settings } from '@mavlin/settings';
import type { AnalyticsService } from './types';

type GoogleTag = (...command: readonly unknown[]) => void;

const page = globalThis as { gtag?: GoogleTag; dataLayer?: unknown[] };

/** The tag of the app's owner. Without it the page's security policy blocks the script below. */
const tagId = settings.googleTag;

function loadTag(id: string): void {
  const commands = (page.dataLayer ??= []);

  // Google's script needs the `arguments` object, and ignores an array.
  page.gtag = function gtag() {
    commands.push(arguments);
  };

  page.gtag('js', new Date());
  page.gtag('config', id);

  const script = document.createElement('script');
  script.src = `https://www.googletagmanager.com/gtag/js?id=${encodeURIComponent(id)}`;
  document.head.append(script);
}

/** The script loads with the first event. A preview never logs one, so it never contacts Google. */
export const analyticsService: AnalyticsService = {
  logEvent(name, parameters) {
    if (tagId && !page.gtag) loadTag(tagId);
    page.gtag?.('event', name, parameters);
  },
};
