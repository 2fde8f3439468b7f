import type { PageSource } from './types';

/** A page that was read to be shown from memory, or the address of one that a frame loads by itself. */
export type PageContent = { html: string; url?: string } | { src: string; sandbox?: string };

export const SANDBOX = 'allow-scripts allow-forms allow-popups';
const PDF = 'application/pdf';
// On a bad network a page may never answer. One that does may still take its time.
const LONGEST_WAIT_MS = 30_000;

/** With a comma it would be several types, of which a browser takes the last. */
const isPdf = (type: string): boolean => /^application\/pdf\s*(;[^,]*)?$/i.test(type);

/** A page in a frame may keep its cookies, unless it would share them with the app. */
const sandboxFor = (uri: string): string =>
  new URL(uri, document.baseURI).origin === window.location.origin
    ? SANDBOX
    : `${SANDBOX} allow-same-origin`;

const withBase = (html: string, uri: string): string => {
  const base = `<base href="${uri.replace(/&/g, '&amp;').replace(/"/g, '&quot;')}">`;
  return html.replace(/^(\s*<!doctype[^>]*>)?/i, (doctype) => doctype + base);
};

/**
 * Reads what the address holds and shows it from memory: a browser sends no headers with a frame.
 * Whatever it is, it never gets the app's own origin, where the user's token lies.
 */
export async function loadPage(
  { uri, headers, html }: PageSource,
  signal: AbortSignal,
): Promise<PageContent> {
  if (html !== undefined) return { html };
  const request = new AbortController();

  const stop = () => {
    request.abort();
  };

  const timer = setTimeout(stop, LONGEST_WAIT_MS);
  signal.addEventListener('abort', stop);

  const response = await fetch(uri, { headers, signal: request.signal })
    .catch(async () => {
      // Most sites let no other read them. If this one answers at all, the browser can show it by
      // itself.
      await fetch(uri, { mode: 'no-cors', signal: request.signal });
      return null;
    })
    .finally(() => {
      clearTimeout(timer);
    });

  if (!response) return { src: uri, sandbox: sandboxFor(uri) };
  const type = response.headers.get('content-type') ?? '';
  // A site's own page about an error is worth reading; what a machine says to another is not.
  if (!response.ok && !type.includes('html')) throw new Error(`${uri} answers ${response.status}.`);
  if (isPdf(type)) {
    // The browser's own viewer refuses to work in a sandbox. With this type nothing else opens it.
    const file = new Blob([await response.arrayBuffer()], { type: PDF });
    return { src: URL.createObjectURL(file) };
  }

  // It may have led elsewhere.
  const url = response.url || uri;

  return { html: withBase(await response.text(), url), url };
}
