import type { ExtensionSettings } from '../configuration';

// No other form of URL passes: one that browsers and phones read differently could hide a host.
const SAFE_URL = /^https:\/\/([\w.-]+(?::\d+)?)(?:[/?#]|$)/i;

const secureHostOf = (url: unknown): string | undefined =>
  SAFE_URL.exec(String(url))?.[1]?.toLowerCase().replace(/:443$/, '');

let serviceHosts: ReadonlySet<string | undefined> = new Set();

/**
 * From now on the hosts are own that these settings name as services. Only settings of the app's
 * own configuration may come here: it is built in, or was fetched from the service that the build
 * names.
 */
export function trustServicesOf(settings: readonly ExtensionSettings[]): void {
  const urls = settings.flatMap(({ services }) => [
    ...Object.values(services?.core ?? {}),
    services?.self?.cloud,
  ]);
  serviceHosts = new Set(urls.map(secureHostOf));
}

/**
 * Whether a URL leads to one of the platform's services, and nobody can listen on the way:
 * only there may the app say who its user is.
 */
export function isServiceUrl(url: string): boolean {
  const host = secureHostOf(url);
  return !!host && serviceHosts.has(host);
}
