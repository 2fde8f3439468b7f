// As phones and browsers read it: a name before an @ is not the host's.
const HOST = /^https?:\/\/(?:[^/?#\\]*@)?([^/?#\\]+)/i;

/** More would not fit into the header. */
const LONGEST = 24;

/**
 * The host of an address, as a title that tells whose page it is. Of a long one that is its end:
 * before it anybody can write what she likes.
 */
export function hostName(address: string): string {
  const host = (HOST.exec(address)?.[1] ?? '').toLowerCase();
  return host.length > LONGEST ? `…${host.slice(-LONGEST)}` : host;
}
