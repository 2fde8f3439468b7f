import type { CoreService } from './types';

// Where the platform's services live. Every address of the app is made here.
const DOMAIN = process.env.EXPO_PUBLIC_SERVICE_DOMAIN ?? 'nuvelle.example';

export const serviceHost = (name: string): string => `${name}.${DOMAIN}`;
export const serviceAddress = (name: string): string => `https://${serviceHost(name)}`;

/**
 * Whether an address leads to one of the platform's services, and nobody can listen on the way:
 * only there may the app say who its user is.
 */
export function isServiceAddress(address: string): boolean {
  const host = /^https:\/\/([\w.-]+)(?::\d+)?(?:[/?#]|$)/i.exec(address)?.[1]?.toLowerCase();
  return !!host && `.${host}`.endsWith(`.${DOMAIN.toLowerCase()}`);
}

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
