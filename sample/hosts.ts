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

export const addressOf = (service: Service): string => `https://${service}.${domain}`;
