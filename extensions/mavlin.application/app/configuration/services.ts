import type { CoreService } from './types';

// Where the platform's services live. Every address of the app is made here.
const DOMAIN = process.env.EXPO_PUBLIC_SERVICE_DOMAIN ?? 'nuvelle.example';

export const serviceHost = (name: string): string => `${name}.${DOMAIN}`;
export const serviceAddress = (name: string): string => `https://${serviceHost(name)}`;

export const coreServices: Readonly<Record<CoreService, string>> = {
  apps: serviceAddress('apps'),
  auth: serviceAddress('auth'),
  cms: serviceAddress('cms'),
  proxy: serviceAddress('proxy'),
  deals: serviceAddress('deals'),
  extensions: serviceAddress('extensions'),
  loyalty: serviceAddress('loyalty'),
  cloud: serviceAddress('cloud'),
};
