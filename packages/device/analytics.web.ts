import { settings } from '@mavlin/settings';
import type { AnalyticsService } from './types';

type GoogleTag = (...command: readonly unknown[]) => void;

const page = globalThis as { gtag?: GoogleTag; dataLayer?: unknown[] };

/** The owner's. The page's security policy allows the script below only where it is set. */
const tagId = settings.googleTag;

function loadTag(id: string): void {
  const commands = (page.dataLayer ??= []);

  // Google's script understands the arguments of a call, and no list of them.
  page.gtag = function gtag() {
    commands.push(arguments);
  };

  page.gtag('js', new Date());
  page.gtag('config', id);

  const script = document.createElement('script');
  script.src = `https://www.googletagmanager.com/gtag/js?id=${encodeURIComponent(id)}`;
  document.head.append(script);
}

/** Nothing is asked of Google before the first event: a preview never gets here. */
export const analyticsService: AnalyticsService = {
  logEvent(name, parameters) {
    if (tagId && !page.gtag) loadTag(tagId);
    page.gtag?.('event', name, parameters);
  },
};
