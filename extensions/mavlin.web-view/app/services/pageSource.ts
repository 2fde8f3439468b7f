import type { PageSource } from '@mavlin/device';
import { isServiceUrl } from 'mavlin.application';
import type { WebViewParams } from './settings';

/** The user's token as a header of a page's request. Only the app's own services may see it. */
export const bearer = (uri: string, token?: string): PageSource['headers'] =>
  token && isServiceUrl(uri) ? { Authorization: `Bearer ${token}` } : {};

interface Reader {
  /** Of the app, which may be another one than the phone's. */
  language?: string;
  token?: string;
}

/**
 * What is asked for, with the headers of the request. Only what lies at the address is shown: a
 * message could bring a page of its own, which would stand under the name of that host.
 */
export function pageSource(
  { url, headers }: WebViewParams,
  uri: string,
  { language, token }: Reader,
): PageSource {
  const given = typeof url === 'string' ? undefined : url;
  return {
    uri,
    headers: {
      ...(language && { 'Accept-Language': language }),
      ...given?.headers,
      ...bearer(uri, token),
      ...headers,
    },
  };
}
