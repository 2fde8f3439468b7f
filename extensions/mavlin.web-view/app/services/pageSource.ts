import type { PageSource } from '@mavlin/device';
import type { WebViewParams } from './settings';

/** What is asked for, with the headers of the request. A token never travels in the clear. */
export function pageSource({ url, headers }: WebViewParams, uri: string, token?: string): PageSource {
  const given = typeof url === 'string' ? undefined : url;
  const bearer: PageSource['headers'] = token && /^https:/i.test(uri) ? { Authorization: `Bearer ${token}` } : {};
  return { ...given, uri, headers: { ...given?.headers, ...bearer, ...headers } };
}
