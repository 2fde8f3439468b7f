import type { PageSource } from './types';

/** The HTML of a page that was loaded, or the URL of one that the frame has to load by itself. */
export type PageContent = { html: string; url?: string } | { src: string; sandbox?: string };

export const SANDBOX = 'allow-scripts allow-forms allow-popups';
const PDF = 'application/pdf';
// On a bad network there may never be a response. Once there is one, the body may take longer.
const TIMEOUT_MS = 30_000;

/** The header may list several types, separated by commas. The browser would use the last one. */
const isPdf = (type: string): boolean => /^application\/pdf\s*(;[^,]*)?$/i.test(type);

/** A page may use the cookies of its site, unless that is the app's own origin. */
const sandboxFor = (uri: string): string =>
  new URL(uri, document.baseURI).origin === window.location.origin
    ? SANDBOX
    : `${SANDBOX} allow-same-origin`;

const withBase = (html: string, uri: string): string => {
  const base = `<base href="${uri.replace(/&/g, '&amp;').replace(/"/g, '&quot;')}">`;
  return html.replace(/^(\s*<!doctype[^>]*>)?/i, (doctype) => doctype + base);
};

/**
 * Loads a page, to be shown from memory: a frame by itself can't send headers. Whatever the page
 * contains, it never runs in the app's own origin, where the user's token is stored.
 */
export async function loadPage(
  { uri, headers, html }: PageSource,
  signal: AbortSignal,
): Promise<PageContent> {
  if (html !== undefined) return { html };
  const controller = new AbortController();

  const stop = () => {
    controller.abort();
  };

  const timer = setTimeout(stop, TIMEOUT_MS);
  signal.addEventListener('abort', stop);

  const response = await fetch(uri, { headers, signal: controller.signal })
    .catch(async () => {
      // Most sites don't allow other sites to read their pages. If there is a response at all, the
      // frame can load the page by itself.
      await fetch(uri, { mode: 'no-cors', signal: controller.signal });
      return null;
    })
    .finally(() => {
      clearTimeout(timer);
    });

  if (!response) return { src: uri, sandbox: sandboxFor(uri) };
  const type = response.headers.get('content-type') ?? '';
  // A site's HTML page about an error is shown. Any other body of an error is not meant for users.
  if (!response.ok && !type.includes('html')) {
    throw new Error(`${uri} responds with ${response.status}.`);
  }

  if (isPdf(type)) {
    // The browser's PDF viewer doesn't work in a sandbox. That is safe, since a file of this type
    // can only be opened by the viewer.
    const file = new Blob([await response.arrayBuffer()], { type: PDF });
    return { src: URL.createObjectURL(file) };
  }

  // The request may have been redirected.
  const url = response.url || uri;

  return { html: withBase(await response.text(), url), url };
}
