// Parsed as browsers do: what stands before an @ is a user name, not the host.
const HOST = /^https?:\/\/(?:[^/?#\\]*@)?([^/?#\\]+)/i;

/** What fits into the header. */
const MAX_LENGTH = 24;

/**
 * The host of a URL, as a title that tells whose page it is. A long one is cut at its beginning:
 * only its end, the registered domain, can be trusted.
 */
export function hostName(url: string): string {
  const host = (HOST.exec(url)?.[1] ?? '').toLowerCase();
  return host.length > MAX_LENGTH ? `…${host.slice(-MAX_LENGTH)}` : host;
}
