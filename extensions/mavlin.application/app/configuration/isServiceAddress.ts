import { buildConfig } from './buildConfig';

/**
 * Whether an address leads to one of the platform's services, and nobody can listen on the way:
 * only there may the app say who its user is.
 */
export function isServiceAddress(address: string): boolean {
  const host = /^https:\/\/([\w.-]+)(?::\d+)?(?:[/?#]|$)/i.exec(address)?.[1]?.toLowerCase();
  return !!host && `.${host}`.endsWith(`.${buildConfig.serviceDomain.toLowerCase()}`);
}
