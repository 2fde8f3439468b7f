import type { Feed } from './types';

export type { Feed, FeedItem } from './types';

/** The feeds that the proxy can read, by their address. */
export const feeds: Readonly<Record<string, () => Promise<Feed>>> = {
  'https://feeds.nuvelle.example/sounds': async () => (await import('./sounds')).sounds,
};
