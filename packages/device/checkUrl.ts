const SCHEMES = ['http', 'https', 'mailto', 'tel', 'sms', 'geo', 'maps', 'app-settings'];

/** Older iPhones can't open a URL with a blank in it. */
const withoutBlanks = (url: string): string =>
  url.replace(/^(?:tel|sms):[^?]*/i, (number) => number.replace(/\s/g, '')).replace(/\s/g, '%20');

/**
 * Returns the URL in a form that can be opened. Throws for one that could run a script or read the
 * phone's files: a URL may come from the content, and so be any.
 */
export function checkUrl(url: string): string {
  const trimmed = url.trim();
  const scheme = /^([a-z][a-z0-9+.-]*):/i.exec(trimmed)?.[1]?.toLowerCase();
  if (!scheme || !SCHEMES.includes(scheme)) {
    throw new Error(`This address can't be opened: ${trimmed}`);
  }

  return withoutBlanks(trimmed);
}

/** Whether `openExternal` accepts a URL. */
export function canOpenExternal(url: string): boolean {
  try {
    return !!checkUrl(url);
  } catch {
    return false;
  }
}
