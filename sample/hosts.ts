const domain = process.env.EXPO_PUBLIC_SERVICE_DOMAIN;

/** The services that the app talks to; each has its own host. */
export const services = [
  'apps',
  'auth',
  'cms',
  'proxy',
  'deals',
  'extensions',
  'loyalty',
  'cloud',
  'assets',
  'media',
  'www',
] as const;

export type Service = (typeof services)[number];

export const urlOf = (service: Service): string => `https://${service}.${domain}`;

/** Services of other companies, for which the sample stands in, too. */
export const externalHosts: readonly string[] = [
  'api.giphy.com',
  'maps.googleapis.com',
  'tile.openstreetmap.org',
  'www.googleapis.com',
  'www.youtube-nocookie.com',
  'www.youtube.com',
];

/** Whether the sample has a service at that host. */
export const isSampleHost = (host: string): boolean =>
  host.endsWith(`.${domain}`) || externalHosts.includes(host);
