import type { AnalyticsService } from './types';

type GoogleTag = (
  command: 'event',
  name: string,
  parameters: Readonly<Record<string, unknown>>,
) => void;

/** The page's own Google tag, if whoever runs the page has put one there. */
export const analyticsService: AnalyticsService = {
  logEvent: (name, parameters) => {
    (globalThis as { gtag?: GoogleTag }).gtag?.('event', name, parameters);
  },
};
