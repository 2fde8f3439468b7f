const SCHEMES = ['http', 'https', 'mailto', 'tel', 'sms', 'geo', 'maps', 'app-settings'];

/**
 * Content may name any address. One that could run a script or read the phone's files is refused.
 */
export function checkAddress(address: string): string {
  const trimmed = address.trim();
  const scheme = /^([a-z][a-z0-9+.-]*):/i.exec(trimmed)?.[1]?.toLowerCase();
  if (!scheme || !SCHEMES.includes(scheme)) {
    throw new Error(`This address can't be opened: ${trimmed}`);
  }

  return trimmed;
}

/** Whether `openExternal` would take it. */
export function canOpenExternal(address: string): boolean {
  try {
    return !!checkAddress(address);
  } catch {
    return false;
  }
}
