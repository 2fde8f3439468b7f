const SCHEMES = ['http', 'https', 'mailto', 'tel', 'sms', 'geo', 'maps', 'app-settings'];

/** Older iPhones open nothing that has a blank in it. */
const withoutBlanks = (address: string): string =>
  address
    .replace(/^(?:tel|sms):[^?]*/i, (number) => number.replace(/\s/g, ''))
    .replace(/\s/g, '%20');

/**
 * Content may name any address. One that could run a script or read the phone's files is refused.
 */
export function checkUrl(address: string): string {
  const trimmed = address.trim();
  const scheme = /^([a-z][a-z0-9+.-]*):/i.exec(trimmed)?.[1]?.toLowerCase();
  if (!scheme || !SCHEMES.includes(scheme)) {
    throw new Error(`This address can't be opened: ${trimmed}`);
  }

  return withoutBlanks(trimmed);
}

/** Whether `openExternal` would take it. */
export function canOpenExternal(address: string): boolean {
  try {
    return !!checkUrl(address);
  } catch {
    return false;
  }
}
