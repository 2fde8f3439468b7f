import type { ExtensionSettings } from '../configuration';

// No other form of address passes: one that browsers and phones read differently could hide a host.
const SAFE_ADDRESS = /^https:\/\/([\w.-]+(?::\d+)?)(?:[/?#]|$)/i;

const hostOf = (address: unknown): string | undefined =>
  SAFE_ADDRESS.exec(String(address))?.[1]?.toLowerCase().replace(/:443$/, '');

let serviceHosts: ReadonlySet<string | undefined> = new Set();

/**
 * From now on the hosts are own that these settings name as services. Only settings of the app's
 * own configuration may come here: it is built in, or was fetched from the service that the build
 * names.
 */
export function trustServicesOf(settings: readonly ExtensionSettings[]): void {
  const addresses = settings.flatMap(({ services }) => [
    ...Object.values(services?.core ?? {}),
    services?.self?.cloud,
  ]);
  serviceHosts = new Set(addresses.map(hostOf));
}

/**
 * Whether an address leads to one of the platform's services, and nobody can listen on the way:
 * only there may the app say who its user is.
 */
export function isServiceUrl(address: string): boolean {
  const host = hostOf(address);
  return !!host && serviceHosts.has(host);
}
