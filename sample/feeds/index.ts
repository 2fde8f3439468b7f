import type { Feed } from './types';

export type { Feed, FeedItem } from './types';

/** The feeds that the proxy can read, by their URL. Some exist in several languages. */
export const feeds: Readonly<Record<string, (language: string) => Promise<Feed>>> = {
  'https://feeds.nuvelle.example/news': async () => (await import('./news')).news,
  'https://feeds.nuvelle.example/photos': async () => (await import('./photos')).photos,
  'https://feeds.nuvelle.example/videos': async () => (await import('./videos')).videos,
  'https://feeds.nuvelle.example/sounds': async (language) =>
    (await import('./sounds')).soundsIn(language),
};
