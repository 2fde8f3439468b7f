import type { PageSource } from '@mavlin/device';
import { addressOf, type PageAddress, type WebViewParams } from './settings';

const LOOPBACK = /^http:\/\/(localhost|127\.0\.0\.1|\[::1\])[:/]/;

interface Access { accessToken?: string; mayForward: boolean }

/** The page's address and the headers of its request. The token never travels in the clear. */
export function pageSource(url: PageAddress, filled: string, { headers }: WebViewParams, { accessToken, mayForward }: Access): PageSource {
  const own = typeof url === 'object' ? url.headers : undefined;
  const isSafe = filled.startsWith('https://') || LOOPBACK.test(filled);
  const bearer = accessToken && mayForward && isSafe && { Authorization: `Bearer ${accessToken}` };
  return { ...(typeof url === 'object' && url), uri: filled || addressOf(url), headers: { ...own, ...(bearer || {}), ...headers } };
}
