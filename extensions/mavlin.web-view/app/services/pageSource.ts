import type { PageSource } from '@mavlin/device';
import type { WebViewParams } from './settings';

/** The user's token as a header of a page's request. It never travels in the clear. */
export const bearer = (uri: string, token?: string): PageSource['headers'] =>
  token && /^https:/i.test(uri) ? { Authorization: `Bearer ${token}` } : {};

/** What is asked for, with the headers of the request. */
export function pageSource(
  { url, headers }: WebViewParams,
  uri: string,
  token?: string,
): PageSource {
  const given = typeof url === 'string' ? undefined : url;
  return { ...given, uri, headers: { ...given?.headers, ...bearer(uri, token), ...headers } };
}
